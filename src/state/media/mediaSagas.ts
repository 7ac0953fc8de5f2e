/*
 * Lists the picture and speech sagas, both protected, as factories that are handed the services.
 */
import type { SagaTables } from "@/core/saga/SagaFacade";
import { SpeechServiceSaga } from "../speech/SpeechServiceSaga";
import { ImageSaga } from "./ImageSaga";

export const mediaSagas: SagaTables = {
  publicSagas: [],
  protectedSagas: [(services) => new ImageSaga(services), (services) => new SpeechServiceSaga(services)],
};
