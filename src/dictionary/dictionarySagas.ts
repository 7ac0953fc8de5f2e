/*
 * Lists the dictionary's sagas as factories, so a saga, and the database object some of them need,
 * is created only when its factory runs. Translation and documents each create their own database
 * object; only `DictionarySaga` is listed as protected.
 */
import type { SagaTables } from "@/core/saga/SagaFacade";
import { database } from "@/platform/database";
import { DocumentSaga } from "./documents/DocumentSaga";
import { DictionarySaga } from "./entries/DictionarySaga";
import { DocumentModel } from "./offline/DocumentModel";
import { CacheFileSaga } from "./offline/downloads/CacheFileSaga";
import { PhoneticSaga } from "./phonetics/PhoneticSaga";
import { TranslationSaga } from "./translation/TranslationSaga";
import { Translator } from "./translation/Translator";

export const dictionarySagas: SagaTables = {
  publicSagas: [
    (services) => new TranslationSaga(services, new Translator(database.createDatabase())),
    () => new DocumentSaga(new DocumentModel(database.createDatabase())),
    () => new PhoneticSaga(),
    () => new CacheFileSaga(),
  ],
  protectedSagas: [(services) => new DictionarySaga(services)],
};
