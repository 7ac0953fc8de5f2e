import type { PayloadArgument } from "@/core/actions/ActionPayloads";
import type { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { config } from "@/core/config/config";
import type { ProtectedSagaBuilder } from "@/core/saga/ProtectedSaga";
import { createTestCore } from "@/core/testing/createTestCore";
import { selectTerms, type TermFilter } from "@/database/queries/terms";
import { createLearner, ENGLISH } from "@/database/testing/createLearner";

/** The learner of the database tests, signed in to the app's own action store with the given sagas. */
export async function signInLearner(...protectedSagas: ProtectedSagaBuilder[]) {
  const learner = await createLearner();
  const { userDb, models } = learner;
  const core = createTestCore({ protectedSagas }, { services: learner, config });
  await core.signIn();
  /** Gives the payload of the answer that ends the request. */
  const ask = async <Type extends ActionType>(type: Type, ...payload: PayloadArgument<Type>) =>
    (await core.request(createAction(type, ...payload))).payload;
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
