import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { SagaServices } from "@/core/saga/SagaServices";
import { toOneSpelling } from "@/core/text/toOneSpelling";
import { assertExists } from "@/core/utils/assertExists";
import { assertRequired } from "@/core/utils/assertRequired";
import { CodedError } from "@/core/utils/CodedError";
import { text } from "@/core/validator/rules";
import { DefinitionExtraFieldParser } from "@/database/extra-fields/DefinitionExtraFieldParser";
import { mergeChange } from "@/database/extra-fields/mergeTexts";
import { showWordClass } from "@/database/extra-fields/showWordClass";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import type { Vocabulary } from "@/database/models/completeTerms";
import { joinTerms } from "@/database/models/joinTerms";
import type { VocabularyChange } from "@/database/models/writeTerms";
import type { DatabaseHandle } from "@/platform/database/types";
import { random } from "@/platform/random";
import { completeCategory } from "./completeCategory";

/** What a learner saw of a term when they began to change it. */
export interface TermTexts {
  vocabularyText: string;
  vocabularyStatus?: VocabularyStatus;
  /** By the ids of the definitions. */
  meanings: ReadonlyMap<string, string>;
}

export interface AddOptions {
  /** The same term of the set gets what is new. */
  checkDuplicate?: boolean;
  /** A term that the set has already stays in its word book. */
  keepCategory?: boolean;
  /** What the form of the term began with. Whatever differs from it the learner wrote, and must not get lost. */
  openedText?: string;
}

/** Adds terms to the learner's sets and changes them. */
export class TermWriter {
  private readonly parser = new VocabularyExtraFieldParser();
  private readonly definitionParser = new DefinitionExtraFieldParser();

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
    // Whoever asked tells the learner of the word as it is stored.
    return { ...vocabulary, vocabularyText: toOneSpelling(vocabulary.vocabularyText), definitions, category };
  }

  /** Adds the term or, when duplicates are looked for, what is new of it to the same term of the set. */
  async add(vocabulary: Vocabulary, setId: string, options: AddOptions = {}) {
    const stored = options.checkDuplicate ? await this.findSame(vocabulary, setId) : undefined;
    if (!stored) {
      const [added] = await this.insert([vocabulary], setId);
      return { vocabulary: added!, isNew: true, storedVocabularyId: added!.vocabularyId };
    }
    // To the learner, a word that was deleted is a new one.
    const isNew = stored.vocabularyStatus === VocabularyStatus.DELETED;
    const { category } = options.keepCategory && !isNew ? stored : vocabulary;
    const change = joinTerms(stored, { ...vocabulary, category }, options.openedText);
    await this.update([[change]]);
    return {
      vocabulary: { ...vocabulary, category },
      isNew,
      isExtended: change.vocabularyText !== undefined || change.definitions.length > 0,
      isMoved: change.category !== undefined,
      isBack: change.vocabularyStatus !== undefined,
      storedVocabularyId: stored.vocabularyId,
    };
  }

  /** Gives the terms that the set has got. Of those that it had, only deleted ones are among them: they come back. */
  async addMultiple(vocabularyList: readonly Vocabulary[], setId: string, ignoreDuplicates: boolean) {
    if (!ignoreDuplicates) return this.insert(vocabularyList, setId);
    const { vocabularyModel, vocabularyLocalDataModel } = this.models;
    const terms = vocabularyList.map(this.getTerm);
    const known = new Set(await vocabularyLocalDataModel.vocabularyTermsExist(this.userDb, terms, setId));
    const missing = vocabularyList.filter((_, index) => !known.has(terms[index]!));
    const ids = await vocabularyLocalDataModel.getVocabularyTermsExistId(
      this.userDb,
      missing.map(this.getTerm),
      setId,
    );
    const deleted = ids.length > 0 ? await vocabularyModel.getVocabularyIds(this.userDb, ids) : [];
    const deletedByTerm = new Map(deleted.map((stored) => [this.getTerm(stored), stored]));
    const changes: VocabularyChange[] = [];
    const restored: Vocabulary[] = [];
    const fresh = missing.filter((vocabulary) => {
      const term = this.getTerm(vocabulary);
      const stored = deletedByTerm.get(term);
      if (!stored) return true;
      deletedByTerm.delete(term);
      changes.push(joinTerms(stored, vocabulary));
      restored.push({ ...vocabulary, vocabularyId: stored.vocabularyId });
      return false;
    });
    return [...(await this.insert(fresh, setId, changes)), ...restored];
  }

  /**
   * Gives the term as it is stored after the change. With a set id, it moves into that set. With what the learner saw,
   * what others have changed since then stays.
   */
  async edit(change: VocabularyChange, setId?: string, opened?: TermTexts): Promise<Vocabulary> {
    const vocabularyId = assertExists(change.vocabularyId, "A term without an id cannot be changed.");
    const category = await completeCategory(change.category, this.userDb, this.models);
    const merged = opened ? await this.mergeWithStored(change, opened) : change;
    await this.update([[{ ...merged, category }, setId]]);
    const stored = await this.models.vocabularyModel.getVocabularyById(this.userDb, vocabularyId);
    return assertExists(stored, `There is no term "${vocabularyId}".`).vocabulary;
  }

  async update(pairs: readonly (readonly [change: VocabularyChange, setId?: string])[]): Promise<void> {
    const stamped = stamp(pairs);
    await this.userDb.transaction((transaction) =>
      this.models.vocabularyModel.updateMultipleVocabulary(transaction, stamped, "local"),
    );
  }

  private async mergeWithStored(change: VocabularyChange, opened: TermTexts): Promise<VocabularyChange> {
    const { vocabularyModel } = this.models;
    const stored = (await vocabularyModel.getVocabularyById(this.userDb, change.vocabularyId))?.vocabulary;
    if (!stored) return change;
    const { vocabularyText: changed } = change;
    const base = opened.vocabularyText;
    const { DELETED, ACTIVE } = VocabularyStatus;
    // Somebody has deleted what the learner was still writing on: it comes back, and so do its meanings.
    const isBack = stored.vocabularyStatus === DELETED && opened.vocabularyStatus !== DELETED;
    return {
      ...change,
      ...(isBack && { vocabularyStatus: ACTIVE }),
      ...(changed !== undefined && {
        vocabularyText: mergeChange(this.parser, { base, changed, stored: stored.vocabularyText }),
      }),
      definitions: change.definitions?.map((definition) => {
        const { definitionId, meaning } = definition;
        const other = stored.definitions.find((each) => each.definitionId === definitionId);
        const seen = opened.meanings.get(definitionId);
        if (meaning === undefined || seen === undefined || !other) return definition;
        // As the form has shown it.
        const texts = { base: seen, changed: meaning, stored: showWordClass(other.meaning) };
        const merged = { ...definition, meaning: mergeChange(this.definitionParser, texts) };
        return other.definitionStatus === DefinitionStatus.ACTIVE
          ? merged
          : { ...merged, definitionStatus: DefinitionStatus.ACTIVE, updatedStatusAt: new Date() };
      }),
    };
  }

  /** The changes of other terms are stored in the same step. */
  private async insert(
    vocabularyList: readonly Vocabulary[],
    setId: string,
    changes: readonly VocabularyChange[] = [],
  ): Promise<Vocabulary[]> {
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
    const stamped = stamp(changes.map((change) => [change]));
    await this.userDb.transaction((transaction) => {
      vocabularyModel.insertMultipleVocabulary(
        transaction,
        added.map((vocabulary) => [vocabulary, setId]),
        "local",
      );
      vocabularyModel.updateMultipleVocabulary(transaction, stamped, "local");
    });
    return added;
  }

  private async findSame(vocabulary: Vocabulary, setId: string): Promise<Vocabulary | undefined> {
    const { vocabularyModel, vocabularyLocalDataModel } = this.models;
    const term = this.getTerm(vocabulary);
    const [id] = await vocabularyLocalDataModel.getVocabularyTermsExistId(this.userDb, [term], setId);
    return id ? (await vocabularyModel.getVocabularyById(this.userDb, id))?.vocabulary : undefined;
  }

  private readonly getTerm = ({ vocabularyText }: Vocabulary) =>
    toOneSpelling(this.parser.parse(vocabularyText).vocabularyTerm);
}

function stamp(pairs: readonly (readonly [change: VocabularyChange, setId?: string])[]) {
  const updatedAt = new Date();
  return pairs.map(([change, setId]) => {
    if (change.vocabularyText !== undefined) assertRequired(change, { vocabularyText: text });
    const statusTime = change.vocabularyStatus && { updatedStatusAt: updatedAt };
    return [{ ...statusTime, ...change, updatedAt }, setId] as const;
  });
}

const withFreshId = <T extends { definitionId: string }>(definition: T): T => ({
  ...definition,
  definitionId: random.uuid(),
});
