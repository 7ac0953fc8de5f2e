/*
 * Holds the subtitle filter being edited on an open screen. The constructor copies the three
 * fields of the filter it is given, so edits stay in the model until a caller reads the values and
 * passes them on.
 */
import { action, observable, observableRef } from "mobx";
import type { SubType } from "@/core/enums/SubType";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { createSubtitleFilter, type SubtitleFilter } from "./SubtitleFilter";

export class ObservableVideoFilterScreen extends ObservableScreen implements SubtitleFilter {
  @observable accessor langSub: string;
  /**
   * Tracked by reference, so a change needs a new array; pushing into the old one would notify
   * nobody.
   */
  @observableRef accessor typeSub: readonly SubType[];
  @observable accessor typeDuration: number;

  constructor({ langSub, typeSub, typeDuration }: SubtitleFilter) {
    super();
    this.langSub = langSub;
    this.typeSub = typeSub;
    this.typeDuration = typeDuration;
  }

  get values(): SubtitleFilter {
    return { langSub: this.langSub, typeSub: this.typeSub, typeDuration: this.typeDuration };
  }

  /**
   * Keys left out of the argument keep their value. Assigning runs the accessor setters, and the
   * action lets observers react once even when all three fields change.
   */
  @action save(values: Partial<SubtitleFilter>): void {
    Object.assign(this, values);
  }

  clearAll(): void {
    this.save(createSubtitleFilter());
  }
}
