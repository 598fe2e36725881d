import { getStringAsync, setStringAsync } from 'expo-clipboard';

/** A browser may refuse either; nothing here rejects. */
export const clipboard = {
  /** Answers whether the text was copied. */
  copy: (text: string): Promise<boolean> => setStringAsync(text).catch(() => false),
  read: (): Promise<string> => getStringAsync().catch(() => ''),
};
