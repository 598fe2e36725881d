/** One from a server's list has all fields of its `Subject`, a new one only the name. Told apart by name. */
export interface Topic {
  name: string;
  mark?: { is_official?: boolean } | null;
}

/** The topics in a list from a post, a link, the host or the storage; a plain text is its own name. */
export function readTopics(list: unknown): Topic[] {
  if (!Array.isArray(list)) return [];
  return list
    .map((topic) => (typeof topic === 'string' ? { name: topic } : topic))
    .filter((topic) => typeof topic?.name === 'string' && topic.name);
}

export const hasTopic = (topics: readonly Topic[], { name }: Topic) =>
  topics.some((topic) => topic.name === name);

export function withoutTopic(topics: readonly Topic[], { name }: Topic): Topic[] {
  const place = topics.findIndex((topic) => topic.name === name);
  return topics.filter((_topic, index) => index !== place);
}
