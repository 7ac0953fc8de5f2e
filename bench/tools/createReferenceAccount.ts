/*
 * Fills a new account through the server's own HTTP interface: sign-up, the user's settings, two
 * sets, then the book markers and the terms in batches. The token and user id from the sign-up
 * carry the later steps, and the sets go up before the terms, whose pairs name them by id. A
 * refused request or an unacknowledged term ends it with an error, so no bench measures a
 * half-filled account.
 */
import { SetType } from "@/core/enums/SetType";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { SetBuilder } from "@/database/builders/SetBuilder";
import { getCategorySetId } from "@/database/models/CategoryModel";
import type { Vocabulary } from "@/database/models/completeTerms";
import { BIG_BOOK, createBookMarkers, createReferenceTerms, REFERENCE_SIZE } from "./referenceTerms";

const SENT_TOGETHER = 200;

/** Makes an account of this many terms on a running server, as a device of its owner would have done. */
export async function createReferenceAccount(serverUrl: string, size = REFERENCE_SIZE) {
  // First: that takes seconds, in which the server would drop an open connection.
  const words = createReferenceTerms(size);
  // The address depends on the size alone, so two accounts of one size on the same server would
  // share it.
  const credentials = { email: `reference-${size}@example.com`, password: crypto.randomUUID() };
  const post = async (path: string, body: object, token?: string) => {
    const headers = token ? { authorization: `Bearer ${token}` } : undefined;
    const reply = await fetch(`${serverUrl}/api${path}`, {
      method: "POST",
      headers,
      body: JSON.stringify(body),
    });
    // fetch rejects only when no reply comes; an error status has to be turned into an exception
    // here.
    if (!reply.ok) throw new Error(`${path} was refused: ${await reply.text()}`);
    return reply.json();
  };
  const { accessToken: token, currentUser } = await post("/sign-up", credentials);
  const userId: string = currentUser.userId;
  const extraData = [
    { dataName: UserExtraDataName.USER_NATIVE_LANGUAGE, dataValue: "vi" },
    { dataName: UserExtraDataName.USER_ACTIVE_BOOK, dataValue: BIG_BOOK },
  ].map((item) => ({
    ...item,
    createdAt: new Date(),
    updatedAt: new Date(),
    firstSyncedAt: null,
    lastSyncedAt: null,
  }));
  await post("/upload-user", { user: { extraData } }, token);

  const languages = { learningLanguageCode: "en", translatedToLanguageCode: "vi" };
  // learningCountryCode is split off so that neither uploaded set carries it.
  const { learningCountryCode, ...set } = new SetBuilder().build(userId, {
    setName: "English",
    ...languages,
  });
  const categorySet = {
    ...set,
    setId: getCategorySetId(set.setId),
    setName: "English Category",
    setType: SetType.CATEGORY,
  };
  await post("/upload-sets", { setList: [set, categorySet] }, token);

  const upload = async (terms: readonly Vocabulary[], setId: string) => {
    // The last slice may be shorter: 450 terms go as 200, 200 and 50.
    for (let first = 0; first < terms.length; first += SENT_TOGETHER) {
      const vocabularyList = terms.slice(first, first + SENT_TOGETHER);
      const vocabularySetIdPairs = vocabularyList.map(({ vocabularyId }) => [vocabularyId, setId]);
      const { acknowledged } = await post(
        "/upload-vocabulary",
        { vocabularyList, vocabularySetIdPairs },
        token,
      );
      // A successful status is not enough, as the reply lists the terms that were taken.
      if (acknowledged.length < vocabularyList.length) throw new Error("The server has left out some terms.");
    }
  };
  await upload(createBookMarkers(size, categorySet.setId), categorySet.setId);
  await upload(words, set.setId);
  return { ...credentials, token: token as string, userId };
}
