import type { SagaTables } from "@/core/saga/SagaFacade";
import { AuthSaga } from "./AuthSaga";
import { UserSaga } from "./UserSaga";

export const accountSagas: SagaTables = {
  publicSagas: [(services) => new AuthSaga(services)],
  protectedSagas: [(services) => new UserSaga(services)],
};
