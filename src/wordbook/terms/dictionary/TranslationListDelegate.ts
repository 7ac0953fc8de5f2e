import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { ActivityState } from "@/core/enums/ActivityState";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { EventBus } from "@/core/events/EventBus";
import { compareText } from "@/core/text/compareText";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { TranslationConverter } from "@/state/terms/TranslationConverter";
import type { TranslationWithLanguagesResolver } from "@/validation/entities";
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

  async translate(sourceText: string, translator: string): Promise<void> {
    if (!this.canTranslate()) {
      this.fail({ errorCode: ErrorCode.DICTIONARY__SPECIFIC_LANAGUAGE_REQUIRED });
      return;
    }
    const request = {
      sourceText,
      sourceLanguageCode: this.stores.setStore.currentSet?.learningLanguageCode ?? "any",
      translatedToLanguageCode: getMeaningLanguage(this.stores),
      translator,
    };
    try {
      const { translations } = await this.eventBus.request(ActionType.TRANSLATION__TRANSLATE, request, {
        onProgress: () => runInAction(() => this.state.translateState.set(ActivityState.ACTIVE)),
      });
      this.show(
        translations.map((translation) => new ObservableTranslation({ ...translation, isAdded: false })),
      );
    } catch (caught) {
      this.fail(toFailure(caught));
    }
  }

  /**
   * Translates a text that may be in either of the two languages. What comes out is turned to a term of the set and
   * its meaning.
   */
  async translateBidrection(sourceText: string): Promise<void> {
    const learning = this.stores.setStore.currentSet?.learningLanguageCode ?? "any";
    const meaning = getMeaningLanguage(this.stores);
    const found: ObservableTranslation[] = [];
    const search = {};
    this.search = search;
    let failure: Failure | undefined;
    const take = (translations: readonly TranslationWithLanguages[]) => {
      for (const translation of translations) {
        const turned = this.converter.convertToTranslation(translation, learning);
        const isKnown = found.some(
          (other) =>
            compareText(other.sourceText, turned.sourceText) &&
            compareText(other.translatedText, turned.translatedText),
        );
        // Translators hand back what they do not understand.
        if (!isKnown && !compareText(turned.sourceText, turned.translatedText))
          found.push(new ObservableTranslation({ ...turned, isAdded: false }));
      }
    };
    runInAction(() => this.state.translateState.set(ActivityState.ACTIVE));
    await Promise.all(
      [`${learning}-${meaning}`, `${meaning}-${learning}`].map(async (languageCodePair) => {
        try {
          const { translations } = await this.eventBus.request(
            ActionType.TRANSLATION__TRANSLATE_BIDIRECTION,
            { sourceText, languageCodePair },
          );
          take(translations);
        } catch (caught) {
          failure = toFailure(caught);
        }
      }),
    );
    if (search !== this.search) return;
    if (failure && found.length === 0) this.fail(failure);
    else this.show(found);
  }

  clearTranslations(): void {
    this.search = undefined;
    runInAction(() => this.state.reset());
  }

  private show(translations: ObservableTranslation[]): void {
    runInAction(() => {
      this.state.translateState.set(ActivityState.INACTIVE);
      this.state.translations = translations;
    });
  }

  private fail(failure: Failure): void {
    runInAction(() => {
      this.state.translateState.set(ActivityState.ERROR);
      this.state.translateError.set(failure);
    });
  }
}
