/** What a storage keeps as JSON text, ready to use; null when the key is absent or its text can't be read. */
export function jsonStorage(
  getItem: (key: string) => Promise<string | null>,
  setItem: (key: string, text: string) => Promise<void>,
) {
  return {
    async getFromAsyncStorage<T>(key: string): Promise<T | null> {
      const text = await getItem(key);
      if (text === null) return null;
      try {
        return JSON.parse(text) as T;
      } catch {
        return null;
      }
    },
    saveToAsyncStorage: (key: string, value: unknown): Promise<void> => setItem(key, JSON.stringify(value)),
  };
}
