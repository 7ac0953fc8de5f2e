/*
 * Lists the saga as a factory, which builds it from the services.
 */
import type { SagaTables } from "@/core/saga/SagaFacade";
import { ChatAISaga } from "./service/ChatAISaga";

export const aiSagas: SagaTables = {
  publicSagas: [],
  protectedSagas: [(services) => new ChatAISaga(services)],
};
