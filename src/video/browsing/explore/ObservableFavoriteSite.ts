/*
 * Holds a site or page as an observable record; convertNewsToFavoriteSite fills one from an
 * article.
 */
import { observableRecordOf } from "@/state/observableRecordOf";

export class ObservableFavoriteSite extends observableRecordOf<{
  title: string;
  image: string;
  alias: string;
  url: string;
  content?: string;
  createdAt?: Date | string;
  updatedAt?: Date | string;
}>() {}
