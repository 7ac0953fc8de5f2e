/*
 * Checks the resolvers that validate settings, stored entities, requests and server answers. One
 * table pairs a resolver with values it must accept and values it must refuse, built by spreading
 * the small samples below and changing a detail. The tests after it cover what a yes or no cannot
 * show: partial against whole settings, the path given in an error, and how receiveUser repairs a
 * user before sign-in. The samples are shared by the rows, so a change to one of them moves many
 * cases at once.
 */
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { isSchemaError } from "@/core/validator/SchemaError";
import * as answers from "./answers";
import * as entities from "./entities";
import { receiveUser } from "./receiveUser";
import * as requests from "./requests";
import * as services from "./serviceRecords";
import { SetExtraDataItemResolver } from "./setSettings";
import * as settings from "./settingRecords";
import { UserExtraDataItemResolver } from "./userSettings";

const time = "2025-01-31T08:05:00.000Z";
/**
 * The two sync times may be null while the other two may not: a setting with createdAt null stands
 * among the refused values below.
 */
const times = { createdAt: time, updatedAt: time, firstSyncedAt: null, lastSyncedAt: null };
/**
 * Builds a whole setting with its times, so that a refusal in the table comes from the name or the
 * value and not from a missing time.
 */
const row = (dataName: string, dataValue: unknown) => ({ dataName, dataValue, ...times });
const definition = {
  definitionId: "d",
  meaning: "a fruit",
  wordClasses: [] as string[],
  definitionStatus: "ACTIVE",
  source: "user",
  updatedStatusAt: time,
  ...times,
  extraData: [],
};
const term = {
  vocabularyId: "v",
  vocabularyText: "apple",
  vocabularyStatus: "ACTIVE",
  definitions: [definition],
  level: 0,
  lastLearnedAt: null,
  updatedStatusAt: time,
  ...times,
  extraData: [],
};
const set = {
  setId: "s",
  setName: "English",
  learningLanguageCode: "en",
  translatedToLanguageCode: "vi",
  setStatus: "ACTIVE",
  updatedStatusAt: time,
  ...times,
  extraData: [row("setVoiceReader", "Google voice")],
};
const user = { userId: "u" };
/**
 * The unused half is sent as an explicit null. The sign-up case shows that it matters: the same
 * good body without a query key is refused.
 */
const body = (value: object) => ({ query: null, body: value });
const query = (value: object) => ({ query: value, body: null });
const google = { displayName: "", username: "" };
const search = { languageCodePair: "en-vi", searchTerm: "", offset: 0, limit: 10 };
/**
 * Valid without a traditionalEntry beside it in the answer; the same answer with traditionalEntry
 * set to null is refused, so absent and null are not interchangeable there.
 */
const entry = { vocabularyTerm: "apple", definitions: [], categories: [], tags: [] };
/**
 * Has no title on purpose. A missing title is accepted here, but title null is refused, whereas a
 * setWebBookmark entry does accept a null title.
 */
const history = { id: "1", isClipboard: true, createdDate: time, updatedDate: time };

/**
 * Asks only for the method the table calls, so resolvers of different value types fit into one
 * typed list.
 */
type Checker = { isValid(value: unknown, allowUnknownKeys: boolean): boolean };
const userSetting = new UserExtraDataItemResolver();
const setSetting = new SetExtraDataItemResolver();

// Each row holds a name, a resolver, the accepted values and the refused ones. Many pairs sit
// close to a limit: userRating takes 5 and not 6, writingFeedbackButtons takes 4 and not 6, and a
// least password length of 6 takes "123456" and not "12345". An upload needs exactly two ids in a
// pair, while an answer also allows one or none, but not three. The setting name "constructor"
// must be refused although every plain object inherits a property of that name. An empty list of
// good values means that only refusals are checked for that resolver.
test.each<[string, Checker, unknown[], unknown[]]>([
  [
    "term",
    new entities.VocabularyResolver(),
    [term],
    [
      { ...term, category: null },
      { ...term, definitions: [{ ...definition, wordClasses: ["ARTICLE"] }] },
    ],
  ],
  [
    "set",
    new entities.SetResolver(),
    [set],
    [{ ...set, extraData: [row("globalTheme", { trigger: "Dark" })] }],
  ],
  [
    "user",
    new entities.UserResolver(),
    [
      user,
      {
        ...user,
        displayName: "",
        exData: null,
        extraData: [row("role", { id: 1 }), row("kestLesson12", {})],
      },
    ],
    [
      { ...user, username: "" },
      { ...user, providerData: { google } },
      { ...user, extraData: [row("userRating", 6)] },
    ],
  ],
  [
    "setting of a user",
    userSetting,
    [
      row("userRating", 5),
      row("userActiveBook", ""),
      row("toviGoGuide", {}),
      row("lastestScreen", { time: "" }),
    ],
    [
      row("userTimezone", ""),
      row("toviGoGuide", { guideListening: null }),
      row("globalReminder", { reminderEnabled: true, hours: 1 }),
      { ...row("hideNouns", true), createdAt: null },
    ],
  ],
  [
    "setting of a set",
    setSetting,
    [
      row("writingFeedbackButtons", 4),
      row("spacedRepetitionReviewPriority", "Due terms first"),
      row("flashcardListeningAutoPlayDefiniton", true),
      row("setWebBookmark", [{ id: "1", title: null, createdAt: time, updatedAt: time }]),
      row("setReaderHistory", [history]),
    ],
    [
      row("writingFeedbackButtons", 6),
      row("spacedRepetitionReviewPriority", "DUE_TERMS_FIRST"),
      row("setMixGameSettings", null),
      row("setReaderHistory", [{ ...history, title: null }]),
      row("constructor", 1),
    ],
  ],
  [
    "download",
    new settings.DownloadDataResolver(),
    [
      {
        type: "",
        title: "VIDEO",
        status: DownloadStatusType.Downloaded,
        url: "",
        id: "",
        name: "",
        createdAt: time,
        updatedAt: time,
      },
    ],
    [
      {
        type: "VIDEO",
        title: "My video",
        status: DownloadStatusType.Downloaded,
        url: "",
        id: "",
        name: "",
        ...times,
      },
    ],
  ],
  [
    "remote settings",
    new services.RemoteConfigResolver(),
    [],
    [{ languages: [], supportedLanguagePairs: [], app: {}, ad: {} }],
  ],
  [
    "upload of terms",
    new requests.UploadVocabularyRequestResolver(),
    [
      body({
        vocabularyList: [{}, { vocabularyId: "v", definitions: [{ definitionId: "d", meaning: "x" }] }],
        vocabularySetIdPairs: [["v", "s"]],
      }),
    ],
    [
      body({ vocabularyList: [{ vocabularyText: "" }], vocabularySetIdPairs: [] }),
      body({ vocabularyList: [], vocabularySetIdPairs: [["v"]] }),
      body({ vocabularyList: [], vocabularySetIdPairs: [["v", "s", "t"]] }),
      body({ vocabularySetIdPairs: [] }),
    ],
  ],
  [
    "upload of sets",
    new requests.UploadSetsRequestResolver(),
    [
      body({}),
      body({ setList: [{}, { setId: "s", extraData: [{ dataName: "playAudioWc", dataValue: true }] }] }),
    ],
    [
      body({ setList: [{ setStatus: "GONE" }] }),
      body({ setList: [{ extraData: [{ dataName: "playAudioWc", dataValue: 5 }] }] }),
      body({ setList: [{ extraData: [{ dataValue: true }] }] }),
    ],
  ],
  [
    "upload of a user",
    new requests.UploadUserRequestResolver(),
    [body({}), body({ user: { extraData: [{ dataName: "kestLesson1", dataValue: 1 }] } })],
    [body({ user: { extraData: [{ dataName: "userLevel", dataValue: "high" }] } })],
  ],
  [
    "sign-up with a least password length",
    new requests.SignUpRequestResolver(6),
    [body({ email: "a@b.co", password: "123456" })],
    [body({ email: "a@b.co", password: "12345" }), { body: { email: "a@b.co", password: "123456" } }],
  ],
  ["set search", new requests.SearchPublicSetsRequestResolver(), [query(search)], [body(search)]],
  ["term search", new requests.SearchPublicVocabularyRequestResolver(), [], [query(search)]],
  [
    "two-way translation",
    new requests.TranslateBidirectionRequestResolver(),
    [query({ sourceText: "x", languageCodePair: "en-vi" })],
    ["eng-vi", "envi", "en - vi", "en-vi\n"].map((pair) =>
      query({ sourceText: "x", languageCodePair: pair }),
    ),
  ],
  [
    "answer with terms",
    new answers.DownloadVocabularyResponseResolver(),
    [{ vocabularyList: [term], vocabularySetIdPairs: [["v", "s"], ["v"], []], noMore: true }],
    [
      { vocabularyList: [], vocabularySetIdPairs: [["v", "s", "t"]], noMore: true },
      { vocabularyList: [], noMore: true },
    ],
  ],
  [
    "answer to a message",
    new answers.ContactAdminResponseResolver(),
    [{ success: true }],
    [{ success: "true" }, { success: false }],
  ],
  [
    "dictionary answer",
    new answers.GetDictionaryEntryResponseResolver(),
    [{ dictionaryEntry: entry }],
    [{ dictionaryEntry: entry, traditionalEntry: null }],
  ],
  ["heat map", new answers.GetHeatMapDataResponseResolver(), [{ data: ["1", null, 2] }], [{ data: {} }]],
])("%s", (_, resolver, good, bad) => {
  // Unknown keys are forbidden here, so passing also proves that the resolver knows each key of
  // the sample. The value is compared along with the result only to make a failure print which
  // value it was.
  for (const value of good) expect([value, resolver.isValid(value, false)]).toEqual([value, true]);
  // Unknown keys are allowed here, so a refusal must come from a field the resolver knows and not
  // from a surplus key.
  for (const value of bad) expect([value, resolver.isValid(value, true)]).toEqual([value, false]);
});

test("a setting needs its times only when it is checked whole", () => {
  const rows = [{ dataName: "globalTheme", dataValue: { trigger: "Dark" } }];
  // The partial check gives the rows back as they were and fills in no times.
  expect(userSetting.resolvePartialArray(rows, false)).toEqual(rows);
  // The same rows fail the whole check, and the message names the first thing they lack.
  expect(() => userSetting.resolveArray(rows, false)).toThrow("createdAt");
});

test("a broken setting is reported where it stands in its user", () => {
  try {
    // The first userLevel is valid and the second is not, so the path must hold index 1; an index
    // fixed at 0 would be noticed.
    new entities.UserResolver().resolve(
      { ...user, extraData: [row("userLevel", 1), row("userLevel", "high")] },
      true,
    );
  } catch (error) {
    // For an error of another kind the left side becomes false, which does not match the object,
    // so the test fails then too.
    expect(isSchemaError(error) && error.details[0]).toMatchObject({ path: ["extraData", 1, "dataValue"] });
  }
  // Without this count the test would pass when resolve throws nothing, since the only expectation
  // stands in the catch block.
  expect.assertions(1);
});

test("a bad setting or a missing name keeps nobody from signing in", () => {
  const reported: string[] = [];
  // Collects the reports as text, so that the test can see what was dropped silently for the user.
  setFailureReporter((failure) => reported.push(String(failure)));
  // Holds one flaw of each sort: an empty username, a google entry without a username, and a
  // rating of 9 where 5 is accepted and 6 is not. The facebook entry lacks only its displayName.
  const sent = {
    ...user,
    username: "",
    providerData: { google: { displayName: "An" }, facebook: { username: "" } },
    extraData: [row("userRating", 9), row("userRating", 5)],
  };
  const received = receiveUser({ user: sent, jwt: "token" }, new answers.SignInResponseResolver());
  // The empty username and the google entry become null, while facebook survives with its empty
  // username. Arrays must match in length here, so the single extraData row proves that the rating
  // of 9 is gone and the 5 is kept.
  expect(received).toMatchObject({
    jwt: "token",
    user: {
      ...user,
      username: null,
      providerData: { google: null, facebook: { username: "" } },
      extraData: [{ dataValue: 5 }],
    },
  });
  // Exactly one report is expected, for the dropped setting at index 0; the repaired names are not
  // reported.
  expect(reported).toEqual([expect.stringContaining("user.extraData.0.dataValue")]);
  // The leniency covers the user only: an answer without its jwt still throws.
  expect(() => receiveUser({ user: sent }, new answers.SignInResponseResolver())).toThrow("jwt");
});
