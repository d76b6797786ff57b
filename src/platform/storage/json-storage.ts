/** Reads and writes values as JSON; reads null if the value is missing or invalid. */
export function jsonStorage(
  getItem: (key: string) => Promise<string | null>,
  setItem: (key: string, text: string) => Promise<void>,
) {
  return {
    async getFromAsyncStorage<T>(key: string): Promise<T | null> {
      try {
        return JSON.parse((await getItem(key)) ?? 'null') as T | null;
      } catch {
        return null;
      }
    },
    saveToAsyncStorage: (key: string, value: unknown): Promise<void> => setItem(key, JSON.stringify(value)),
  };
}
