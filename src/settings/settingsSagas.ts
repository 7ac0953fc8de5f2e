/*
 * Lists the sagas of the settings: one protected, none public.
 */
import type { SagaTables } from "@/core/saga/SagaFacade";
import { WhatsNewSaga } from "./whats-new/WhatsNewSaga";

export const settingsSagas: SagaTables = {
  publicSagas: [],
  protectedSagas: [() => new WhatsNewSaga()],
};
