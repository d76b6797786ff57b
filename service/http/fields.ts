export type Field = [name: string, value: string | File];

/** The fields of a form in the order sent, repeated ones included. */
export async function readFields(request: Request): Promise<Field[]> {
  if (!/form/.test(request.headers.get('Content-Type') ?? '')) return [];
  try {
    // The types of the project know the form data of phones only.
    return [...((await request.formData()) as unknown as Iterable<Field>)];
  } catch {
    return [];
  }
}
