import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { ActivityState } from "@/core/enums/ActivityState";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { compareText } from "@/core/text/compareText";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { getMeaningLanguage } from "@/state/set/getMeaningLanguage";
import { TranslationConverter } from "@/state/terms/TranslationConverter";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { TranslationWithLanguagesResolver } from "@/validation/entities";
import { ObservableTranslation, type ObservableTranslationListState } from "./ObservableTranslationListState";

type TranslationWithLanguages = Resolved<TranslationWithLanguagesResolver>;

/** Has texts translated by machine, from the language of the current set to the one the learner understands. */
export class TranslationListDelegate {
  private readonly converter = new TranslationConverter();
  /** The two-way search that is shown; the answers of an older one come too late. */
  private search: object | undefined;

  constructor(
    private readonly screen: ScreenTools,
    private readonly state: ObservableTranslationListState,
  ) {}

  /** Whether a text can be translated at all: not into its own language, nor between languages nobody named. */
  canTranslate(): boolean {
    const from = this.screen.rootStore.setStore.currentSet?.learningLanguageCode ?? "any";
    const to = getMeaningLanguage(this.screen.rootStore);
    return from !== to && from !== "any" && to !== "any";
  }

  async translate(sourceText: string, translator: string): Promise<void> {
    if (!this.canTranslate()) {
      this.fail({ errorCode: ErrorCode.DICTIONARY__SPECIFIC_LANGUAGE_REQUIRED });
      return;
    }
    const request = {
      sourceText,
      sourceLanguageCode: this.screen.rootStore.setStore.currentSet?.learningLanguageCode ?? "any",
      translatedToLanguageCode: getMeaningLanguage(this.screen.rootStore),
      translator,
    };
    try {
      const { translations } = await this.screen.eventBus.request(
        ActionType.TRANSLATION__TRANSLATE,
        request,
        {
          onProgress: () => runInAction(() => this.state.translateState.set(ActivityState.ACTIVE)),
        },
      );
      this.show(
        translations.map((translation) => new ObservableTranslation({ ...translation, isAdded: false })),
      );
    } catch (caught) {
      this.fail(toFailure(caught));
    }
  }

  /**
   * Translates a text that may be in either of the two languages, or explains it where they are the same. What comes
   * out is turned to a term of the set and its meaning.
   */
  async translateBidirection(sourceText: string): Promise<void> {
    const learning = this.screen.rootStore.setStore.currentSet?.learningLanguageCode ?? "any";
    const meaning = getMeaningLanguage(this.screen.rootStore);
    // A set of any language says neither what to look for nor where.
    if (learning === "any" || meaning === "any") return;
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
    const ask = async (languageCodePair: string) =>
      (
        await this.screen.eventBus.request(ActionType.TRANSLATION__TRANSLATE_BIDIRECTION, {
          sourceText,
          languageCodePair,
        })
      ).translations;
    const answers =
      learning === meaning
        ? [this.explain(sourceText, learning)]
        : [ask(`${learning}-${meaning}`), ask(`${meaning}-${learning}`)];
    await Promise.all(
      answers.map(async (answer) => {
        try {
          take(await answer);
        } catch (caught) {
          failure = toFailure(caught);
        }
      }),
    );
    if (search !== this.search) return;
    if (failure && found.length === 0) this.fail(failure);
    else this.show(found);
  }

  /** For those who get the meanings in the language that they learn: the usual one, as its dictionary puts it. */
  private async explain(searchTerm: string, language: string): Promise<TranslationWithLanguages[]> {
    const { dictionaryEntry: entry } = await this.screen.eventBus.request(ActionType.DICTIONARY__GET_ENTRY, {
      searchTerm,
      searchTermLanguageCode: language,
      translatedToLanguageCode: language,
    });
    const [usual] = entry?.definitions ?? [];
    if (!entry || !usual) return [];
    const [sourceLanguageCode, translatedLanguageCode] = [language, language];
    const { vocabularyTerm: sourceText } = entry;
    const { meaning: translatedText, source: translatedBy } = usual;
    return [{ sourceText, translatedText, translatedBy, sourceLanguageCode, translatedLanguageCode }];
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
