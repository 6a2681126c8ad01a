import type { LocalFile } from './appendFile';

/** A browser's form takes the file's data. */
export async function appendFile(
  form: FormData,
  field: string,
  { uri, type, name }: LocalFile,
): Promise<void> {
  const data = await (await fetch(uri)).blob();
  form.append(field, new File([data], name, { type }));
}
