import type { SagaTables } from "@/core/saga/SagaFacade";
import { ImageSaga } from "./ImageSaga";

export const mediaSagas: SagaTables = {
  publicSagas: [],
  protectedSagas: [(services) => new ImageSaga(services)],
};
