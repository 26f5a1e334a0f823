export type FormField = { key: string; value: string };
export type FormFile = { uri: string; name: string; type: string };
export type FormAnswer = { status: number; text: string };

/** Posts the fields in their order, then the part "file". Fails only when no answer comes. */
export function postForm(url: string, fields: readonly FormField[], file: FormFile) {
  const form = new FormData();
  for (const { key, value } of fields) form.append(key, value);
  // React Native streams such a part from the disk, but not through Expo's `fetch`.
  form.append('file', file as unknown as Blob);

  return new Promise<FormAnswer>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.onload = () => resolve({ status: request.status, text: request.responseText });
    request.onerror = () => reject(new Error(request.responseText));
    request.open('POST', url);
    request.send(form);
  });
}
