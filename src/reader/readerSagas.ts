/*
 * Gives the reader's sagas to the app: no public ones, and one protected one that hands shared
 * documents to the signed-in learner in the background and then has the document list reloaded.
 */
import { call, put } from "redux-saga/effects";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaTables } from "@/core/saga/SagaFacade";
import { background } from "@/core/saga/SagaLoop";
import type { SagaServices } from "@/core/saga/SagaServices";
import { takeSharedDocuments } from "./pdf/documentFolder";

/** Documents of earlier versions stay with the learner who is signed in when this one starts. */
class SharedDocumentSaga extends ProtectedSaga {
  constructor(private readonly services: SagaServices) {
    super();
  }

  run() {
    const { database, models } = this.services;
    const take = async () => {
      // The id comes from the shared database. Without one, take() answers false and moves
      // nothing.
      const userId = await models.sessionModel.getUserId(database.getDb("shared"));
      return userId !== null && (await takeSharedDocuments(userId));
    };
    return [
      background("shared documents", function* () {
        const isTaken: boolean = yield call(take);
        // When nothing was taken the folder is unchanged, so no reload is asked for.
        if (isTaken) yield put(createAction(ActionType.RELOAD_PDF));
      }),
    ];
  }
}

/**
 * An entry is a function, so the saga is built once the services are there.
 */
export const readerSagas: SagaTables = {
  publicSagas: [],
  protectedSagas: [(services) => new SharedDocumentSaga(services)],
};
