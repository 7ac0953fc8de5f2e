/*
 * Keeps the translations of a text with the progress and failure of their request. A list of null,
 * an empty list and a filled one are three different answers for the view.
 */
import { type IObservableValue, observable, observableRef } from "mobx";
import type { Failure } from "@/core/actions/Failure";
import { ActivityState } from "@/core/enums/ActivityState";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { observableRecordOf } from "@/state/observableRecordOf";
import type { TranslationResolver } from "@/validation/entities";

export class ObservableTranslation extends observableRecordOf<
  Resolved<TranslationResolver> & {
    /** It was picked since the picker opened. */
    isAdded: boolean;
  }
>() {}

/** The machine translations of a text. */
export class ObservableTranslationListState {
  /** Null until the learner asks for them. */
  @observableRef accessor translations: readonly ObservableTranslation[] | null = null;
  readonly translateState: IObservableValue<ActivityState> = observable.box<ActivityState>(
    ActivityState.INACTIVE,
  );
  /**
   * Without deep, the failure is kept as the object it is and not turned into an observable copy.
   */
  readonly translateError: IObservableValue<Failure | undefined> = observable.box<Failure | undefined>(
    undefined,
    { deep: false },
  );

  /**
   * This is not an action itself, so callers wrap it in one, as clearTranslations does.
   */
  reset(): void {
    this.translations = null;
    this.translateState.set(ActivityState.INACTIVE);
    this.translateError.set(undefined);
  }
}
