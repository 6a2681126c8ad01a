let environment = '';

export function setEnvironment(name: string) {
  environment = name;
}

/** The host's environment name. Empty until the root has read it, and if that read failed. */
export const getEnvironment = () => environment;
