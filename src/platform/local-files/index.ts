/** Reads a local file, such as a picked picture, as a Blob for form data. */
export async function readFile(uri: string): Promise<Blob> {
  return (await fetch(uri)).blob();
}
