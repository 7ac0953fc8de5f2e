import type { ObservableNews } from "@/state/content/ObservableNews";
import type { NewsTopic } from "@/state/news/dataTopics";

const BLOCKS = 2;

export interface TopicBlock {
  topic: NewsTopic;
  news: ObservableNews;
}

/** Gives the first topics a block with their first article, and leaves the rest for the list. None stands twice. */
export function arrangeNews(
  articles: readonly ObservableNews[],
  topics: readonly NewsTopic[],
  shownAbove: readonly ObservableNews[],
): { blocks: TopicBlock[]; rest: ObservableNews[] } {
  const shown = new Set(shownAbove.map(({ _id }) => _id));
  const blocks: TopicBlock[] = [];
  for (const topic of topics) {
    if (blocks.length === BLOCKS) break;
    const news = articles.find(({ _id, cate }) => cate.includes(topic.alias) && !shown.has(_id));
    if (!news) continue;
    shown.add(news._id);
    blocks.push({ topic, news });
  }
  return { blocks, rest: articles.filter(({ _id }) => !shown.has(_id)) };
}
