import { observable, observableRef } from "mobx";
import { ObservableStore } from "@/core/store/ObservableStore";
import { PagedList } from "@/ui-framework/lists/PagedList";
import type { Hit } from "./WordHuntHit";

export class ObservableWordHuntStore extends ObservableStore {
  @observableRef accessor list = new PagedList<Hit>(({ _id }) => _id);
  /** What the list was searched for. */
  @observable accessor text = "";
  /** The rest of the hits in one video. */
  @observableRef accessor moreHits: Readonly<Record<string, unknown>> | null = null;

  override reset(other: ObservableWordHuntStore): void {
    this.list = other.list;
    this.text = other.text;
    this.moreHits = other.moreHits;
  }
}
