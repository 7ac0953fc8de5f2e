import { z } from "zod";
import { baseConstants } from "@/core/config/baseConstants";
import { httpClient } from "@/core/request/httpClient";
import { anyText, text } from "@/core/validator/rules";

interface TopicContent {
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

const replyRule = z.object({
  title: anyText,
  content: text,
  image: anyText.catch(""),
  err: z.unknown().optional(),
});

/** The article at an address, as the news service has it. Never fails: null when it can't be had. */
export async function getTopicContent(url: string): Promise<TopicContent | null> {
  const known = topicContentCache.get(url);
  if (known) return known;
  try {
    const { data } = await httpClient.request({
      method: "get",
      url: `${baseConstants.news_api}/getcontent`,
      params: { url, saved: false },
    });
    const { err, ...article } = replyRule.parse(data);
    if (err) return null;
    const content = { ...article, url };
    topicContentCache.set(url, content);
    return content;
  } catch {
    return null;
  }
}
