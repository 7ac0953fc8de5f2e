import type { ObservableNews } from "@/state/content/ObservableNews";
import { newsLevels } from "@/state/news/newsLevels";
import { newsStrings } from "@/state/news/newsStrings";

/** For whom an article is, and who publishes it. */
export function describeNews({ cate, source }: ObservableNews): string {
  const level = newsLevels.find((name) => cate.includes(name));
  return [level && newsStrings[level], typeof source === "string" && source].filter(Boolean).join(" · ");
}
