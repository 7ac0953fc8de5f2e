export interface TopicContent {
  url: string;
  title: string;
  /** As HTML. */
  content: string;
  image: string;
}

const FRESH_FOR = 86_400_000;

const entries = new Map<string, { timestamp: number; response: TopicContent }>();

/** The articles that were fetched in this run, by their addresses, for a day. */
export const topicContentCache = {
  get(key: string): TopicContent | undefined {
    const entry = entries.get(key);
    if (entry && Date.now() - entry.timestamp <= FRESH_FOR) return entry.response;
    entries.delete(key);
    return undefined;
  },

  /** A fresh entry stays as it is. */
  set(key: string, response: TopicContent): void {
    if (!this.get(key)) entries.set(key, { timestamp: Date.now(), response });
  },
};
