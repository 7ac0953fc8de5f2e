import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ActivityState } from "@/core/enums/ActivityState";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { EventBus } from "@/core/events/EventBus";
import type { Observer } from "@/core/observer/Observer";
import type { RootStores } from "@/core/store/RootStores";
import { reportFailure } from "@/core/utils/reportFailure";
import {
  DefinitionExtraFieldDetails,
  type DefinitionExtraFieldKey,
} from "@/database/extra-fields/DefinitionExtraFieldDetails";
import { writeExtraFields } from "@/database/extra-fields/writeExtraFields";
import { convertToObservableTranslates } from "@/state/dictionary/convertToObservableTranslates";
import type { FullTranslation } from "@/state/dictionary/FullTranslation";
import type { AddVocabularyDelegate } from "@/state/terms/AddVocabularyDelegate";
import { VocabularyTextConverter } from "@/state/terms/VocabularyTextConverter";
import { withPlatform } from "@/state/terms/withPlatform";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { getLookupLanguages } from "../getLookupLanguages";
import { getPhonetic } from "../phonetics/getPhonetic";
import type { TranslateFullDelegate } from "../translation/TranslateFullDelegate";
import type { ActiveBookDelegate } from "./ActiveBookDelegate";
import type { ObservableTranslateScreen } from "./ObservableTranslateScreen";
import { showLengthNotice } from "./showLengthNotice";

/** What is saved with a meaning. */
export type DefinitionFields = Partial<Record<DefinitionExtraFieldKey, string>>;

/** Translates the text of a screen, and saves the meaning that the learner picks. */
export class TranslateScreenDelegate {
  private readonly converter = new VocabularyTextConverter();
  /** As it was answered, for marking it anew when the word book changes. */
  private data: FullTranslation | null = null;
  private text = "";

  constructor(
    private readonly observer: Observer,
    private readonly eventBus: EventBus,
    private readonly model: ObservableTranslateScreen,
    private readonly stores: Pick<RootStores, "setStore" | "userStore">,
    private readonly dialogDelegate: DialogDelegate,
    readonly activeBookDelegate: ActiveBookDelegate,
    private readonly translateFullDelegate: TranslateFullDelegate,
    private readonly addVocabularyDelegate: AddVocabularyDelegate,
  ) {}

  /** Call it once when the screen opens: what is in the chosen word book is marked from then on. */
  readonly prepare = (): void => {
    this.observer.reaction(
      () => this.model.activeBook.wordCheckAdded,
      () => this.showTranslation(),
    );
    this.activeBookDelegate.prepareAndSearch();
    // The first look-up must not wait for the table to be read.
    this.eventBus.publish(createAction(ActionType.API__GET_PHONETIC_INIT));
  };

  readonly setSearchInputAndSubmit = (text: string): void => {
    runInAction(() => {
      this.model.searchInput = text;
    });
    this.translate(text, true);
    this.getPhoneticAction(text);
  };

  /** Answers that come after a newer text was asked for are dropped. */
  readonly translate = (text: string, hasImages = false): void => {
    const { translateFullListState: state, from, to } = this.model;
    const [source, target] = getLookupLanguages(this.stores, from, to);
    this.text = text;
    this.data = null;
    const isCurrent = () => this.text === text;
    runInAction(() => {
      state.reset();
      state.translateState = ActivityState.ACTIVE;
    });
    if (hasImages) this.getImagesOnTheInternet(text);
    this.translateFullDelegate.translate(text, source, target, {
      onTranslateSucceeded: async (data) => {
        const phonetic = await getPhonetic(this.eventBus, text);
        if (!isCurrent()) return;
        this.data = {
          ...data,
          ...(data.source && { source: { ...data.source, pronunciation: [phonetic] } }),
        };
        runInAction(() => {
          state.translateState = ActivityState.INACTIVE;
          this.showTranslation();
        });
      },
      onTranslateFailed: ({ errorCode }) => {
        if (!isCurrent()) return;
        runInAction(() => {
          state.translateState = ActivityState.ERROR;
          state.translateError = errorCode ?? ErrorCode.GENERAL__UNKNOWN_ERROR;
        });
      },
    });
  };

  readonly getPhoneticAction = (text: string): void => {
    void getPhonetic(this.eventBus, text).then((phonetic) =>
      runInAction(() => {
        this.model.txtPhonetic = phonetic;
      }),
    );
  };

  readonly getImagesOnTheInternet = (text: string, selectsFirst = false): void => {
    const { selectImage } = this.model.translateFullListState;
    this.eventBus.request(ActionType.IMAGE__SEARCH_GOOGLE_IMAGES, { text, start: 0 }).then(
      (addresses) =>
        runInAction(() => {
          selectImage.photosFromStore = addresses;
          if (selectsFirst) selectImage.term = addresses[0] ?? "";
        }),
      // A word is translated and saved without a picture as well.
      () => {},
    );
  };

  readonly setSelectImg = (address: string): void => {
    runInAction(() => {
      this.model.translateFullListState.selectImage.term = address;
    });
  };

  /** Saves a meaning of the translated text, or of `term`; true when it is in the word book. */
  readonly addWord = async (
    meaning: string,
    example = "",
    source = "",
    term?: string,
    fields?: DefinitionFields,
  ): Promise<boolean> => {
    if (!meaning) return false;
    const { translates } = this.model.translateFullListState;
    const originText = translates?.originText ?? "";
    // A text that nobody could translate may still be saved, with the learner's own words.
    const text = term || originText || this.text;
    showLengthNotice(text, this.dialogDelegate).catch((failure) => reportFailure(failure, "Length notice"));
    if (source) {
      const language = this.stores.setStore.currentSet?.learningLanguageCode ?? "";
      RemoteLogger.logEvent("kest_add_word", { text: originText, source, language });
    }
    const isSaved = await this.save(
      text,
      meaning,
      { ...fields, example },
      translates?.source.pronunciation[0] ?? "",
    );
    if (isSaved) this.activeBookDelegate.addSaved(text, meaning);
    return isSaved;
  };

  private save(
    text: string,
    meaning: string,
    fields: DefinitionFields,
    pronunciation: string,
  ): Promise<boolean> {
    const { activeBook, translateFullListState } = this.model;
    if (!activeBook.wbSelected) {
      this.dialogDelegate.showSaveFailedDialog({ errorCode: ErrorCode.GENERAL__UNKNOWN_ERROR });
      return Promise.resolve(false);
    }
    const image = translateFullListState.selectImage.term;
    const definition = writeExtraFields(
      withPlatform(meaning),
      DefinitionExtraFieldDetails,
      (key) => fields[key],
    );
    return new Promise((resolve) =>
      this.addVocabularyDelegate.addVocabularyByText(
        this.converter.convertVocabularyText(text, { image, pronunciation }),
        definition,
        "google",
        activeBook.wbSelected,
        activeBook.wbImage || null,
        true,
        {
          onAddSucceeded: () => resolve(true),
          onAddFailed: (failure) => {
            this.dialogDelegate.showSaveFailedDialog(failure);
            resolve(false);
          },
        },
      ),
    );
  }

  private showTranslation(): void {
    if (!this.data) return;
    const { translateFullListState, activeBook } = this.model;
    const translates = convertToObservableTranslates(this.data, this.text, activeBook.wordCheckAdded);
    runInAction(() => {
      translateFullListState.translates = translates;
    });
  }
}
