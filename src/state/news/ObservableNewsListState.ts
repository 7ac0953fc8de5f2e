/*
 * A paged list of news keyed by each article's _id, read as an empty array while there are no
 * items.
 */
import { PagedList } from "@/ui-framework/lists/PagedList";
import type { ObservableNews } from "../content/ObservableNews";

export class ObservableNewsListState extends PagedList<ObservableNews> {
  constructor() {
    super(({ _id }) => _id);
  }

  get newsListArray(): readonly ObservableNews[] {
    return this.items ?? [];
  }
}
