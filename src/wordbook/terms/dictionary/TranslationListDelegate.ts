import { action, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ActivityState } from "@/core/enums/ActivityState";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import { compareText } from "@/core/text/compareText";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { TranslationConverter } from "@/state/terms/TranslationConverter";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import type { TranslationResolver, TranslationWithLanguagesResolver } from "@/validation/entities";
import { getMeaningLanguage, type MeaningLanguageStores } from "./getMeaningLanguage";
import { ObservableTranslation, type ObservableTranslationListState } from "./ObservableTranslationListState";

type TranslationWithLanguages = Resolved<TranslationWithLanguagesResolver>;

/** Has texts translated by machine, from the language of the current set to the one the learner understands. */
export class TranslationListDelegate {
  private readonly converter = new TranslationConverter();
  /** The two-way search that is shown; the answers of an older one come too late. */
  private search: object | undefined;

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

  /**
   * Translates a text that may be in either of the two languages. What comes out is turned to a term of the set and
   * its meaning.
   */
  translateBidrection(sourceText: string): void {
    const learning = this.stores.setStore.currentSet?.learningLanguageCode ?? "any";
    const meaning = getMeaningLanguage(this.stores);
    const found: ObservableTranslation[] = [];
    const search = {};
    this.search = search;
    let waiting = 2;
    const finish = (failure?: Failure) => {
      waiting--;
      if (waiting > 0 || search !== this.search) return;
      if (failure && found.length === 0) this.fail(failure);
      else
        runInAction(() => {
          this.state.translateState.set(ActivityState.INACTIVE);
          this.state.translations = found;
        });
    };
    const take = ({ translations }: { translations: readonly TranslationWithLanguages[] }) => {
      for (const translation of translations) {
        const turned = this.converter.convertToTranslation(translation, learning, meaning);
        const isKnown = found.some(
          (other) =>
            compareText(other.sourceText, turned.sourceText) &&
            compareText(other.translatedText, turned.translatedText),
        );
        // Translators hand back what they do not understand.
        if (!isKnown && !compareText(turned.sourceText, turned.translatedText))
          found.push(new ObservableTranslation({ ...turned, isAdded: false }));
      }
      finish();
    };
    runInAction(() => this.state.translateState.set(ActivityState.ACTIVE));
    for (const languageCodePair of [`${learning}-${meaning}`, `${meaning}-${learning}`])
      this.eventBus.pubsub(
        createAction(ActionType.TRANSLATION__TRANSLATE_BIDIRECTION, { sourceText, languageCodePair }),
        group(
          once(ActionType.TRANSLATION__TRANSLATE_BIDIRECTION_SUCCEEDED, take),
          once(ActionType.TRANSLATION__TRANSLATE_BIDIRECTION_FAILED, finish),
        ),
      );
  }

  clearTranslations(): void {
    this.search = undefined;
    runInAction(() => this.state.reset());
  }

  private fail(failure: Failure): void {
    runInAction(() => {
      this.state.translateState.set(ActivityState.ERROR);
      this.state.translateError.set(failure);
    });
  }
}
