import { recordOf } from "../recordOf";

/** A category of the catalogue, with the names that the content service gives its fields. */
export class ObservableGoCategory extends recordOf<{
  id: string;
  display_name: string;
  displayName?: string | null;
  alias?: string | null;
  /** On which lists the category stands: a `GoCategoryType`. */
  type?: string | null;
  prior?: number | null;
  image?: string | null;
}>() {}
