import { ErrorCode } from "@/core/enums/ErrorCode";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { SagaServices } from "@/core/saga/SagaServices";
import { assertExists } from "@/core/utils/assertExists";
import { assertRequired } from "@/core/utils/assertRequired";
import { CodedError } from "@/core/utils/CodedError";
import { text } from "@/core/validator/rules";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import type { Vocabulary } from "@/database/models/completeTerms";
import type { VocabularyChange } from "@/database/models/writeTerms";
import type { DatabaseHandle } from "@/platform/database/types";
import { random } from "@/platform/random";
import { getShownDefinitions } from "@/state/terms/definitionOrder";
import { completeCategory } from "./completeCategory";
import { holdsMeaning } from "./holdsMeaning";

/** Adds terms to the learner's sets and changes them. */
export class TermWriter {
  private readonly parser = new VocabularyExtraFieldParser();

  constructor(
    private readonly userDb: DatabaseHandle,
    private readonly models: SagaServices["models"],
  ) {}

  /** The term with the picture of its word book. Fails for one that the server would never take. */
  async prepare(vocabulary: Vocabulary): Promise<Vocabulary> {
    const definitions = vocabulary.definitions.filter(({ meaning }) => meaning);
    if (definitions.length === 0) throw new CodedError(ErrorCode.VOCABULARY__NO_DEFINITIONS);
    assertRequired(vocabulary, { vocabularyText: text });
    const category = await completeCategory(vocabulary.category, this.userDb, this.models);
    return { ...vocabulary, definitions, category };
  }

  /** Adds the term or, when duplicates are looked for, its new meanings to the same term of the set. */
  async add(vocabulary: Vocabulary, setId: string, checkDuplicate: boolean, keepWordBook = false) {
    const stored = checkDuplicate ? await this.findSame(vocabulary, setId) : undefined;
    if (!stored) {
      const [added] = await this.insert([vocabulary], setId);
      return { vocabulary: added!, isNew: true, storedVocabularyId: added!.vocabularyId };
    }
    const { vocabularyId } = stored;
    // To the learner, a word that was deleted is a new one.
    const isNew = stored.vocabularyStatus === VocabularyStatus.DELETED;
    const { category } = keepWordBook && !isNew ? stored : vocabulary;
    const known = getShownDefinitions(stored);
    const change = {
      vocabularyId,
      definitions: vocabulary.definitions
        .filter(({ meaning }) => !known.some((other) => holdsMeaning(other.meaning, meaning)))
        .map(withFreshId),
      ...(category?.categoryName !== stored.category?.categoryName && { category }),
      ...(isNew && { vocabularyStatus: VocabularyStatus.ACTIVE }),
    };
    await this.update([[change]]);
    return { vocabulary: { ...vocabulary, category }, isNew, storedVocabularyId: vocabularyId };
  }

  async addMultiple(vocabularyList: readonly Vocabulary[], setId: string, ignoreDuplicates: boolean) {
    if (!ignoreDuplicates) return this.insert(vocabularyList, setId);
    const terms = vocabularyList.map((vocabulary) => this.getTerm(vocabulary));
    const known = new Set(
      await this.models.vocabularyLocalDataModel.vocabularyTermsExist(this.userDb, terms, setId),
    );
    return this.insert(
      vocabularyList.filter((_, index) => !known.has(terms[index]!)),
      setId,
    );
  }

  /** Gives the term as it is stored after the change. With a set id, it moves into that set. */
  async edit(change: VocabularyChange, setId?: string): Promise<Vocabulary> {
    const vocabularyId = assertExists(change.vocabularyId, "A term without an id cannot be changed.");
    const category = await completeCategory(change.category, this.userDb, this.models);
    await this.update([[{ ...change, category }, setId]]);
    const stored = await this.models.vocabularyModel.getVocabularyById(this.userDb, vocabularyId);
    return assertExists(stored, `There is no term "${vocabularyId}".`).vocabulary;
  }

  async update(pairs: readonly (readonly [change: VocabularyChange, setId?: string])[]): Promise<void> {
    const updatedAt = new Date();
    const stamped = pairs.map(([change, setId]) => {
      if (change.vocabularyText !== undefined) assertRequired(change, { vocabularyText: text });
      const statusTime = change.vocabularyStatus && { updatedStatusAt: updatedAt };
      return [{ ...statusTime, ...change, updatedAt }, setId] as const;
    });
    await this.userDb.transaction((transaction) =>
      this.models.vocabularyModel.updateMultipleVocabulary(transaction, stamped, "local"),
    );
  }

  private async insert(vocabularyList: readonly Vocabulary[], setId: string): Promise<Vocabulary[]> {
    const { vocabularyModel } = this.models;
    const ids = vocabularyList.map(({ vocabularyId }) => vocabularyId);
    const taken = new Set(await vocabularyModel.vocabularyIdsExist(this.userDb, ids));
    const added = vocabularyList.map((vocabulary) => {
      const isTaken = taken.has(vocabulary.vocabularyId);
      taken.add(vocabulary.vocabularyId);
      if (!isTaken) return vocabulary;
      // With their old ids, the meanings would be taken from the other term.
      const definitions = vocabulary.definitions.map(withFreshId);
      return { ...vocabulary, vocabularyId: random.uuid(), definitions };
    });
    await this.userDb.transaction((transaction) =>
      vocabularyModel.insertMultipleVocabulary(
        transaction,
        added.map((vocabulary) => [vocabulary, setId]),
        "local",
      ),
    );
    return added;
  }

  private async findSame(vocabulary: Vocabulary, setId: string): Promise<Vocabulary | undefined> {
    const { vocabularyModel, vocabularyLocalDataModel } = this.models;
    const term = this.getTerm(vocabulary);
    const [id] = await vocabularyLocalDataModel.getVocabularyTermsExistId(this.userDb, [term], setId);
    return id ? (await vocabularyModel.getVocabularyById(this.userDb, id))?.vocabulary : undefined;
  }

  private readonly getTerm = ({ vocabularyText }: Vocabulary) =>
    this.parser.parse(vocabularyText).vocabularyTerm;
}

const withFreshId = <T extends { definitionId: string }>(definition: T): T => ({
  ...definition,
  definitionId: random.uuid(),
});
