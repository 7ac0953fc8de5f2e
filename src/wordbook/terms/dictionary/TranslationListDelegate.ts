import { action, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ActivityState } from "@/core/enums/ActivityState";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import type { Resolved } from "@/core/validator/AbstractResolver";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import type { TranslationResolver } from "@/validation/entities";
import { getMeaningLanguage, type MeaningLanguageStores } from "./getMeaningLanguage";
import { ObservableTranslation, type ObservableTranslationListState } from "./ObservableTranslationListState";

/** Has texts translated by machine, from the language of the current set to the one the learner understands. */
export class TranslationListDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly stores: MeaningLanguageStores,
    private readonly state: ObservableTranslationListState,
  ) {}

  /** Whether a text can be translated at all: not into its own language, nor between languages nobody named. */
  canTranslate(): boolean {
    const from = this.stores.setStore.currentSet?.learningLanguageCode ?? "any";
    const to = getMeaningLanguage(this.stores);
    return from !== to && from !== "any" && to !== "any";
  }

  translate(sourceText: string, translator: string): void {
    if (!this.canTranslate()) {
      this.fail({ errorCode: ErrorCode.DICTIONARY__SPECIFIC_LANAGUAGE_REQUIRED });
      return;
    }
    const request = {
      sourceText,
      sourceLanguageCode: this.stores.setStore.currentSet?.learningLanguageCode,
      translatedToLanguageCode: getMeaningLanguage(this.stores),
      translator,
    };
    this.eventBus.pubsub(
      createAction(ActionType.TRANSLATION__TRANSLATE, request),
      group(
        on(ActionType.TRANSLATION__TRANSLATING, () =>
          runInAction(() => this.state.translateState.set(ActivityState.ACTIVE)),
        ),
        once(
          ActionType.TRANSLATION__TRANSLATE_SUCCEEDED,
          action(({ translations }: { translations: readonly Resolved<TranslationResolver>[] }) => {
            this.state.translateState.set(ActivityState.INACTIVE);
            this.state.translations = translations.map(
              (translation) => new ObservableTranslation({ ...translation, isAdded: false }),
            );
          }),
        ),
        once(ActionType.TRANSLATION__TRANSLATE_FAILED, (failure: Failure) => this.fail(failure)),
      ),
    );
  }

  clearTranslations(): void {
    runInAction(() => this.state.reset());
  }

  private fail(failure: Failure): void {
    runInAction(() => {
      this.state.translateState.set(ActivityState.ERROR);
      this.state.translateError.set(failure);
    });
  }
}
