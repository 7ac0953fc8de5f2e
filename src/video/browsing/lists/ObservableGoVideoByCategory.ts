import { observableRecordOf } from "@/state/observableRecordOf";

/** A category of the video home with one page of its clips. */
export class ObservableGoVideoByCategory extends observableRecordOf<{
  displayName?: string | null;
  display_name: string;
  id: string;
  priority?: number | null;
  totalInDb?: number;
  type?: string | null;
  /** The clips themselves lie in a list that all categories share. */
  list: { _id: string }[];
  /** How many clips the server has. */
  total: number;
  more: boolean;
  /** The cursor of the next page; empty when there is none. */
  after: string;
}>() {}
