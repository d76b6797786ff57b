export type Field = [name: string, value: string | File];

/** The fields of a form in the order sent, repeated ones included. */
export async function readFields(request: Request): Promise<Field[]> {
  if (!/form/.test(request.headers.get('Content-Type') ?? '')) return [];
  try {
    // The project's types have only React Native's FormData, which can't be iterated.
    return [...((await request.formData()) as unknown as Iterable<Field>)];
  } catch {
    return [];
  }
}
