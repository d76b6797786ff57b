/** A file at an address that only this device knows, such as a picked picture's, ready to go into a form. */
export async function readFile(uri: string): Promise<Blob> {
  return (await fetch(uri)).blob();
}
