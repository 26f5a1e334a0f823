import { readBlob } from './files.web';
import type { FormAnswer, FormField, FormFile } from './postForm';

export async function postForm(
  url: string,
  fields: readonly FormField[],
  file: FormFile,
): Promise<FormAnswer> {
  const body = new FormData();
  for (const { key, value } of fields) body.append(key, value);
  body.append('file', new Blob([await readBlob(file.uri)], { type: file.type }), file.name);

  const answer = await fetch(url, { method: 'POST', body });
  return { status: answer.status, text: await answer.text() };
}
