import { observableRecordOf } from "../observableRecordOf";

export class ObservableNews extends observableRecordOf<{
  _id: string;
  author: string;
  title: string;
  description: string;
  url: string;
  urlToImage: string;
  publishedAt: string;
  content: string;
  source: unknown;
  /** The categories, with "beginner", "intermediate" or "advanced" among them for a levelled article. */
  cate: string[];
}>() {}
