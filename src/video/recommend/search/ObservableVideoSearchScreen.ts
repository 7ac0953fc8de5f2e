import { observable, observableRef } from "mobx";
import type { ObservableSuggestItem } from "@/state/content/ObservableSuggestItem";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { PagedList } from "@/ui-framework/lists/PagedList";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { createSubtitleFilter, type SubtitleFilter } from "../filter/SubtitleFilter";

export class ObservableVideoSearchScreen extends ObservableScreen {
  @observable accessor searchInput = "";
  @observableRef accessor filterParams: SubtitleFilter = createSubtitleFilter();
  /** Completions of what is being typed. */
  @observableRef accessor suggestList: readonly ObservableSuggestItem[] = [];
  /** What the list below was searched for; empty before the first search. */
  @observable accessor searchedText = "";
  readonly videoList = new PagedList<ObservableVideoSet>(({ videoId }) => videoId);
  /** The ids of the hits that have subtitles in the language that is learned. */
  readonly subtitled = observable.set<string>();
}
