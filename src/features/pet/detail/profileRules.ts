export interface ProfileEntries {
  name: string;
  signature: string;
  /** Always three; null for a reply that the pet never had. */
  words: (string | null)[];
}

/** The first thing that is wrong, in words for the user. Lengths are UTF-16 units, as the server counts. */
export function profileProblem({ name, signature, words }: ProfileEntries): string | null {
  const { length } = name.trim();
  if (length === 0) return '昵称不能为空';
  if (length > 5) return '昵称最多5个字符';
  if (signature.length > 30) return '签名最多30个字符';
  return words.some((word) => word && word.length > 6) ? '收礼回复最多6个字符' : null;
}
