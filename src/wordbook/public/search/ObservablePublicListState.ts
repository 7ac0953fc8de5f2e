import { PagedList } from "@/ui-framework/lists/PagedList";

/** What a search in the public library has found so far. */
export class ObservablePublicListState<Item> extends PagedList<Item> {
  /** The text and the languages that were searched. */
  searched: string | undefined;
}
