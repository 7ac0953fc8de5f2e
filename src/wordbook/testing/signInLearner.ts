import type { PayloadArgument } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { config } from "@/core/config/config";
import type { ProtectedSagaBuilder } from "@/core/saga/ProtectedSaga";
import { createTestCore } from "@/core/testing/createTestCore";
import { DatabaseEvent } from "@/database/facade/DatabaseEvent";
import { selectTerms, type TermFilter } from "@/database/queries/terms";
import { createLearner, ENGLISH } from "@/database/testing/createLearner";
import { bookChanges } from "../library/bookChanges";

const CHANGES = [DatabaseEvent.VOCABULARY_INSERTED_FROM_LOCAL, DatabaseEvent.VOCABULARY_UPDATED_FROM_LOCAL];
/** Word books get their present form before they are listed, so no list waits for that. */
const heard = [...bookChanges, ActionType.MANAGE__FORMAT_CATEGORY_SUCCEEDED];

/** The learner of the database tests, signed in to the app's own action store with the given sagas. */
export async function signInLearner(...protectedSagas: ProtectedSagaBuilder[]) {
  const learner = await createLearner();
  const { userDb, models } = learner;
  const core = createTestCore({ protectedSagas }, { services: learner, config });
  await core.signIn();
  const stored = new Set<DatabaseEvent>();
  learner.databaseEvents.subscribe((event) => stored.add(event));
  /** Gives the payload of the answer that ends the request. Screens must hear of it when words have changed. */
  const ask = async <Type extends ActionType>(type: Type, ...payload: PayloadArgument<Type>) => {
    stored.clear();
    const answer = await core.request(createAction(type, ...payload));
    if (CHANGES.some((change) => stored.has(change))) expect(heard).toContain(answer.type);
    return answer.payload;
  };
  /** The ids of the terms, in the order of the alphabet. */
  const list = async (filter: TermFilter) => {
    const query = selectTerms({ setId: ENGLISH, ...filter });
    const states = await models.vocabularyModel.getVocabularyStates(userDb, query);
    return states.map(({ vocabularyId }) => vocabularyId).sort();
  };
  const getTerm = async (vocabularyId: string) =>
    (await models.vocabularyModel.getVocabularyById(userDb, vocabularyId))?.vocabulary;
  return { ...learner, ...core, ask, list, getTerm };
}
