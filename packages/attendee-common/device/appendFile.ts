export interface LocalFile {
  uri: string;
  type: string;
  name: string;
}

/** Adds a file of the phone to a form, which reads it when it is sent. */
export async function appendFile(form: FormData, field: string, file: LocalFile): Promise<void> {
  // React Native's form takes the address in place of the data.
  form.append(field, file as unknown as Blob);
}
