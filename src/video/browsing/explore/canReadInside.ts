import type { ObservableNews } from "@/state/content/ObservableNews";
import { newsLevels } from "@/state/news/newsLevels";

/** Articles that are written for learners come whole; of others only the page is known. */
export const canReadInside = ({ cate, content }: ObservableNews): boolean =>
  Boolean(content) && newsLevels.some((level) => cate.includes(level));
