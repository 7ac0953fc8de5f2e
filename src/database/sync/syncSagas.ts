/*
 * Registers the two synchronisation sagas, both as protected ones; each entry is a factory that
 * receives the services.
 */
import type { SagaTables } from "@/core/saga/SagaFacade";
import { ObserveLocalUpdateSaga } from "./ObserveLocalUpdateSaga";
import { SyncSaga } from "./SyncSaga";

export const syncSagas: SagaTables = {
  publicSagas: [],
  protectedSagas: [
    ({ databaseEvents }) => new ObserveLocalUpdateSaga(databaseEvents),
    (services) => new SyncSaga(services),
  ],
};
