/** The first letter of each name, with a space between them. */
export const initialsOf = (firstName: string, lastName: string) =>
  `${initialOf(firstName)} ${initialOf(lastName)}`;

const initialOf = (name: string) => ([...name.trim()][0] ?? '').toUpperCase();
