import type { SagaTables } from "@/core/saga/SagaFacade";
import { createAdSaga } from "../ad/createAdSaga";
import { AuthSaga } from "./AuthSaga";
import { UserSaga } from "./UserSaga";

export const accountSagas: SagaTables = {
  publicSagas: [(services) => new AuthSaga(services), createAdSaga],
  protectedSagas: [(services) => new UserSaga(services)],
};
