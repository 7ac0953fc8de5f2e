import { baseConstants } from "@/core/config/baseConstants";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { SetType } from "@/core/enums/SetType";
import type { SagaServices } from "@/core/saga/SagaServices";
import { compareText } from "@/core/text/compareText";
import { assertRequired } from "@/core/utils/assertRequired";
import { CodedError } from "@/core/utils/CodedError";
import { text } from "@/core/validator/rules";
import { SetBuilder } from "@/database/builders/SetBuilder";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import { getCategorySetId } from "@/database/models/CategoryModel";
import { KEPT_STATUSES } from "@/database/queries/terms";
import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import { random } from "@/platform/random";

export interface PicturedCategory {
  categoryName: string;
  categoryImage: string | null;
}

/** The spaces before a marker's picture, as every version has stored and sent them. */
const INDENT = 10;
const MOVED_INDENT = 12;

/** Keeps the markers by which a learner's word books exist even while they are empty. */
export class CategoryKeeper {
  private readonly setBuilder = new SetBuilder();
  private readonly vocabularyBuilder = new VocabularyBuilder();

  constructor(
    private readonly userDb: DatabaseHandle,
    private readonly models: SagaServices["models"],
  ) {}

  /** `setId` is any set of the learner. A word book that was deleted comes back. */
  async add(category: PicturedCategory, setId: string): Promise<void> {
    assertRequired(category, { categoryName: text });
    const registerId = getCategorySetId(setId);
    await this.assertFree(category.categoryName, await this.getSetIds(setId));
    const markers = await this.models.categoryModel.getAllLangCategory(this.userDb, registerId);
    const marker = this.buildMarker(category, registerId);
    const old = markers.find(({ categoryName }) => categoryName === category.categoryName);
    if (old) {
      const { vocabularyText, vocabularyStatus, updatedAt, updatedStatusAt } = marker;
      const change = { vocabularyText, vocabularyStatus, updatedAt, updatedStatusAt, category };
      await this.userDb.transaction((transaction) =>
        this.models.vocabularyModel.updateVocabulary(
          transaction,
          { ...change, vocabularyId: old.vocabularyId },
          undefined,
          "local",
        ),
      );
      return;
    }
    // A renamed word book keeps the id that was made from its old name.
    const isTaken = markers.some(({ vocabularyId }) => vocabularyId === marker.vocabularyId);
    const vocabularyId = isTaken ? `category_${random.uuid()}` : marker.vocabularyId;
    await this.write(registerId, (transaction) =>
      this.models.vocabularyModel.insertVocabulary(
        transaction,
        { ...marker, vocabularyId },
        registerId,
        "local",
      ),
    );
  }

  /** A word book holds words of every language. Only the default one is each language's own. */
  async change(category: PicturedCategory, setId: string, oldName: string): Promise<void> {
    assertRequired(category, { categoryName: text });
    const registerId = getCategorySetId(setId);
    const { vocabularyText } = this.buildMarker(category, registerId);
    const isShared = oldName !== baseConstants.defaultCategoryName;
    const setIds = await this.getSetIds(setId);
    if (category.categoryName !== oldName) await this.assertFree(category.categoryName, setIds, oldName);
    await this.models.vocabularyModel.updateVocabularyCategory(
      this.userDb,
      isShared ? setIds : [setId, registerId],
      oldName,
      category,
      vocabularyText,
    );
  }

  /** Where words and markers of a word book can be. */
  private async getSetIds(setId: string): Promise<string[]> {
    const { setList } = await this.models.setModel.getAllSetsLanguage(this.userDb);
    return [...new Set([setId, getCategorySetId(setId), ...setList.map((set) => set.setId)])];
  }

  /**
   * Two word books of one name would be one, and nothing could tell their words apart again. "Unit 10" and "unit 10"
   * would be two, which learners take for one.
   */
  private async assertFree(categoryName: string, setIds: readonly string[], oldName?: string): Promise<void> {
    const names = await Promise.all(
      setIds.map((setId) => this.models.categoryModel.getNames(this.userDb, setId, KEPT_STATUSES)),
    );
    const others = [baseConstants.defaultCategoryName, ...names.flat()].filter((name) => name !== oldName);
    if (others.some((name) => compareText(name, categoryName)))
      throw new CodedError(ErrorCode.CATEGORY__ALREADY_EXISTS);
  }

  /** Older versions kept the markers among the English words. */
  async moveOldMarkers(userId: string): Promise<void> {
    const { categoryModel, vocabularyModel } = this.models;
    const englishId = `${userId}_en_any`;
    const registerId = getCategorySetId(englishId);
    const old = await categoryModel.getAllLangCategory(this.userDb, englishId);
    if (old.length === 0) return;
    const markers = old.map(({ vocabularyStatus, categoryName, categoryImage }) => ({
      ...this.buildMarker({ categoryName, categoryImage }, registerId, MOVED_INDENT),
      vocabularyStatus,
    }));
    const known = new Set(
      await vocabularyModel.vocabularyIdsExist(
        this.userDb,
        markers.map(({ vocabularyId }) => vocabularyId),
      ),
    );
    const missing = new Map(
      markers
        .filter(({ vocabularyId }) => !known.has(vocabularyId))
        .map((marker) => [marker.vocabularyId, marker]),
    );
    await this.write(registerId, (transaction) => {
      vocabularyModel.insertMultipleVocabulary(
        transaction,
        [...missing.values()].map((marker) => [marker, registerId]),
        "local",
      );
      vocabularyModel.deleteMultipleVocabulary(
        transaction,
        old.map(({ vocabularyId }) => vocabularyId),
      );
    });
  }

  private buildMarker(category: PicturedCategory, registerId: string, indent = INDENT) {
    const vocabularyId = `category_${category.categoryName}_${registerId}`;
    const vocabularyText = `${vocabularyId}\n${" ".repeat(indent)}[image: ${category.categoryImage ?? ""}]`;
    return this.vocabularyBuilder.build({ vocabularyId, vocabularyText, category });
  }

  /** The set that holds the markers is made when it is first needed. */
  private async write(registerId: string, work: (transaction: DatabaseTransaction) => void): Promise<void> {
    const { setModel } = this.models;
    const isKnown = (await setModel.setIdsExist(this.userDb, [registerId])).length > 0;
    const register = this.setBuilder.build("", {
      setName: "English Category",
      learningLanguageCode: "en",
      translatedToLanguageCode: "vi",
      setType: SetType.CATEGORY,
    });
    await this.userDb.transaction((transaction) => {
      if (!isKnown) setModel.insertSet(transaction, { ...register, setId: registerId }, "local");
      work(transaction);
    });
  }
}
