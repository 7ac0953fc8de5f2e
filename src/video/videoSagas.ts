/*
 * Lists the video sagas for the core to start. Each entry is a function that builds a new saga
 * when called; the protected ones are handed the services, the public ones do without.
 */
import type { SagaTables } from "@/core/saga/SagaFacade";
import { ClipProgressSaga } from "./progress/ClipProgressSaga";
import { GoVideoSaga } from "./sagas/GoVideoSaga";
import { VideoDetailSaga } from "./sagas/VideoDetailSaga";
import { VideoSaga } from "./sagas/VideoSaga";

export const videoSagas: SagaTables = {
  publicSagas: [() => new VideoDetailSaga(), () => new GoVideoSaga()],
  protectedSagas: [(services) => new VideoSaga(services), (services) => new ClipProgressSaga(services)],
};
