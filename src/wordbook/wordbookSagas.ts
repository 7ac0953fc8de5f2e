/*
 * Supplies the saga factories for the wordbook feature. Each entry builds a new saga from the
 * services it is handed, so importing this table constructs none of the sagas listed inline.
 */
import type { SagaTables } from "@/core/saga/SagaFacade";
import { ImageSearchSaga } from "./images/ImageSearchSaga";
import { PublicLibrarySaga } from "./public/sagas/PublicLibrarySaga";
import { reviewSagas } from "./reviews/reviewSagas";
import { ManageSaga } from "./sagas/ManageSaga";
import { SearchSaga } from "./sagas/SearchSaga";
import { VocabularySaga } from "./sagas/VocabularySaga";

/**
 * The spread copies the entries of reviewSagas once, at module load, after the five inline
 * factories.
 */
export const wordbookSagas: SagaTables = {
  publicSagas: [],
  protectedSagas: [
    (services) => new VocabularySaga(services),
    (services) => new ManageSaga(services),
    (services) => new SearchSaga(services),
    (services) => new ImageSearchSaga(services),
    (services) => new PublicLibrarySaga(services),
    ...reviewSagas,
  ],
};
