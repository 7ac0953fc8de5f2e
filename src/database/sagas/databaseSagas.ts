/*
 * Lists factories that build the database saga as a public one and the set saga as a protected
 * one.
 */
import type { SagaTables } from "@/core/saga/SagaFacade";
import { DatabaseSaga } from "./DatabaseSaga";
import { SetSaga } from "./SetSaga";

export const databaseSagas: SagaTables = {
  publicSagas: [({ database }) => new DatabaseSaga(database)],
  protectedSagas: [(services) => new SetSaga(services)],
};
