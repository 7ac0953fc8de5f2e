import { z } from "zod";
import { baseConstants } from "@/core/config/baseConstants";
import { httpClient } from "@/core/request/httpClient";
import { anyText, text } from "@/core/validator/rules";
import { type TopicContent, topicContentCache } from "./topicContentCache";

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
