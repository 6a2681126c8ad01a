/** Log entries for developers: a tag, and the further values as one list. */
export const Logger = {
  log(tag: string, ...values: unknown[]) {
    console.log(tag, values);
  },
};
