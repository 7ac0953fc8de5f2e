/*
 * Lists the settings that a server may change, each with the rule for a fetched value and the
 * value that serves until one passes. The settings module walks these entries: a key that is
 * present in the answer goes through its rule, a failure leaves the default in place, and keys
 * unknown to the table are dropped. The key is both the name in the server's record and the one
 * that callers pass to get, so renaming it here alone makes the fetched value go unnoticed.
 * Initial values are not run through their rules; only their types are checked.
 */
import { z } from "zod";
import { Grade } from "../enums/Grade";
import { anyText, list, number, record, text } from "../validator/rules";
import { env } from "./env";
import {
  address,
  expression,
  flag,
  labels,
  optionalAddress,
  relativePath,
  sites,
  speakingBand,
  storeAddress,
  texts,
} from "./remoteSettingRules";
import { styles } from "./styles";

/** What a fetched value must be, and the value that serves until one is fetched. */
const setting = <Value>(rule: z.ZodType<Value>, initial: Value) => ({ rule, initial });

/**
 * One object shared by all flags that start switched on. That works because the settings module
 * copies the initial values into a record of its own, so set changes a default there and leaves
 * the table alone. A key that is missing from the answer keeps true, but a null becomes false and
 * switches the feature off.
 */
const on = setting(flag, true);
/**
 * Shared in the same way. Only a fetched true switches such a flag on; a null leaves it off.
 */
const off = setting(flag, false);
/**
 * A help page on the app's own server: page("vi/streak") starts as SERVER_URL followed by
 * /help/vi/streak. The slash is added here, so names begin without one. The server can put another
 * address in its place if that passes the check for trusted hosts, or send an empty text or null,
 * which both arrive as an empty text.
 */
const page = (name: string) => setting(optionalAddress, `${env.SERVER_URL}/help/${name}`);
/**
 * Like page, but below FORMS_URL, so form("report-bug") ends in /report-bug. The initial address
 * is used as it is, while a fetched one must lead to one of the app's own servers or, over HTTPS,
 * to a host in TRUSTED_HOSTS. Otherwise the initial one goes on serving.
 */
const form = (name: string) => setting(optionalAddress, `${env.FORMS_URL}/${name}`);

/**
 * In seconds. Settings in the table do not share one unit, so look at the entry before reusing
 * this: maxTimeToGen is 3600 seconds, while timeDelayVideo and its like are plain numbers.
 */
const HOUR = 3600;
/**
 * 86,400 seconds, so the three ratingApp settings start at 604,800, 1,209,600 and 2,592,000. The
 * entry timeCheckNewUser multiplies by 1000 and so holds milliseconds, 86,400,000. A server that
 * changes one of them has to send the same unit, since the rule only asks for a number.
 */
const DAY = 24 * HOUR;

/** Everything that can be changed for all learners without a new build. */
export const remoteSettingsTable = {
  /** Versions for which features that are not yet released stay hidden. */
  lv: setting(labels, []),
  favoriteSite: setting(sites, {}),

  // Requests and texts
  disableCheckNetwork: off,
  noIgnoreCase: off,
  specialCharacter: setting(z.record(z.string(), z.string()), {
    "‘": "'",
    "’": "'",
    "‛": "'",
    "´": "'",
    "`": "'",
    "“": '"',
    "”": '"',
  }),
  compareSpeakType1: setting(text, "type1"),

  // Screens and prompts
  disableUseSafeAreaView: off,
  ratingAppType1: setting(number, 7 * DAY),
  ratingAppType2: setting(number, 14 * DAY),
  ratingAppType3: setting(number, 30 * DAY),
  showRemindOld: on,
  /** The version in the stores, and the oldest that learners may still use: "1.4.0". */
  newestVersion: setting(anyText, ""),
  oldestVersion: setting(anyText, ""),
  silent_update: on,
  silent_update_dev: off,
  /** The channels that updates come from: in developer mode, and for everybody else. Empty is the build's own. */
  devKeyCodePushIos: setting(anyText, ""),
  devKeyCodePushAndroid: setting(anyText, ""),
  proKeyCodePushIos: setting(anyText, ""),
  proKeyCodePushAndroid: setting(anyText, ""),
  update_url_android: setting(
    storeAddress,
    `https://play.google.com/store/apps/details?id=${env.ANDROID_PACKAGE_NAME}`,
  ),
  update_url_ios: setting(storeAddress, `https://apps.apple.com/app/id${env.IOS_APP_ID}`),

  // Word book
  lenToPhrase: setting(number, 50),
  hiddenAddSpaceToEndPharse: off,
  maxGetLimitWord: setting(number, 10_000),
  regexGetImgGoogle: setting(record({ regImg: expression, regSrc: expression }), {
    regImg: '<img src="[^"]+">',
    regSrc: '<img src="([^"]+)">',
  }),
  addNewWordToWbEn: page("add-words"),
  addNewWordToWbVi: page("vi/add-words"),
  showDuplicateUpdateWord: off,

  // Videos
  maxTimeToGen: setting(number, HOUR),
  highlight_delay_animation: setting(number, 4000),
  ignoreImageDownload: setting(texts, []),
  shareDataCourse: setting(record({ baseUrl: address, key: text, course: record({ uri: text }) }), {
    baseUrl: env.SERVER_URL,
    key: "share",
    course: { uri: "collection" },
  }),

  // Dictionary and news
  goFullTransInLookup: off,
  showWebDicOnline: off,
  list_trans_dic: setting(
    record({
      storeUrl: address,
      dics: list(record({ _id: text, name: text, uri: relativePath, nativeName: text })),
    }),
    { storeUrl: `${env.MEDIA_URL}dic/`, dics: [] },
  ),
  domainOfflineForm: setting(anyText, ""),
  domainOfflineTo: setting(anyText, ""),
  linkGoogleFormTrackReport: form("track-report"),
  hiddenReportTracking: off,
  hiddenShowResult: on,
  maxLenTextSendReport: setting(number, 10_000),
  numberShowChatNews: setting(number, 1300),
  showChatCareSoft: off,
  showDic: on,
  suggestReader: setting(texts, []),

  // Games
  challengePointInGame: setting(number, 1),
  checkNotAddWord: on,
  numberWbCheckShowEmpty: setting(number, 1),
  timeCheckNewUser: setting(number, DAY * 1000),
  isCountdownTime: on,
  maxLenShowMore: setting(number, 100),
  numFalseShowSkipFillGame: setting(number, 2),
  timeAniMatching: setting(number, 300),
  timeDelayVideo: setting(number, 2000),
  flashCardPointConfig: setting(z.partialRecord(z.enum(Grade), number), {
    [Grade.POOR]: 0,
    [Grade.FAIR]: 25,
    [Grade.GOOD]: 50,
    [Grade.GREAT]: 75,
    [Grade.SUPERB]: 100,
  }),
  maxWordFCListening: setting(number, 20),

  // Speaking
  speech_to_text_api_android: setting(text, "device"),
  speech_to_text_api_ios: setting(text, "device"),
  /** The address of each recogniser in the cloud, by the name that the two settings above give it. */
  speechServices: setting(z.record(z.string(), address), {}),
  /** Empty: the recogniser in the cloud listens, in place of the device's. */
  native_recognition: setting(anyText, "device"),
  autoPlayCorrect: on,
  autoPlayCorrectAll: on,
  slowSpeedConfig: setting(number, 0.5),
  dataColorsSpeakGame: setting(list(speakingBand), [
    {
      point: 0.85,
      color: styles.successGreen,
      note: [{ icon: "iconType1", en: "That sounded great!", vi: "Nghe hay lắm!", zh: "说得真好！" }],
      isIncrementNote: false,
      from: 85,
      to: 100,
    },
    {
      point: 0.6,
      color: styles.primaryColor,
      note: [{ icon: "iconType2", en: "Well said.", vi: "Bạn nói tốt đấy.", zh: "说得不错。" }],
      isIncrementNote: false,
      from: 60,
      to: 84,
    },
    {
      point: 0,
      color: styles.dueOrange,
      note: [
        {
          icon: "iconType3",
          en: "Listen once more, then try again.",
          vi: "Nghe lại một lần rồi thử lại nhé.",
          zh: "再听一遍，然后再试试。",
        },
        {
          icon: "iconType4",
          en: "Take it slowly, word by word.",
          vi: "Nói chậm thôi, từng từ một.",
          zh: "慢慢来，一个词一个词地说。",
        },
      ],
      isIncrementNote: true,
      from: 0,
      to: 59,
    },
  ]),

  // Courses
  hostApiCourse: setting(address, env.COURSE_URL),
  apiTakeShortCutPlayUrl: setting(optionalAddress, `${env.COURSE_URL}take-short-cut?id={0}&group={1}`),
  parseResultTakeShortCutPlay: setting(text, "data.group"),
  hiddenCacheAudio: off,
  linkGoogleFormFeedbackCourse: form("feedback-course"),
  linkGoogleFormRatingLesson: form("rating-lesson"),
  linkGoogleFormReportLesson: form("report-lesson"),
  keyTextContentPage: setting(text, "text"),
  /** Each screen has its own offset unless one is set for all. */
  offsetScrollContextCoures: setting(number.nullable(), null),
  personalName1: setting(text, "LONDON"),
  personalName2: setting(text, "MANCHESTER"),

  // AI
  modelToviDefault: setting(text, "gpt-3.5-turbo"),
  modelToviBigDefault: setting(text, "GPT-3.5-Turbo-16k"),
  hiddenEnterToSend: off,
  isRandomGetPrompt: off,
  numGetPrompt: setting(number, 3),
  offsetKeyBoard: setting(
    record({
      ios: number,
      android: number,
      levelsIos: z.record(z.string(), number),
      levelsAndroid: z.record(z.string(), number),
    }),
    { ios: 0, android: 0, levelsIos: {}, levelsAndroid: {} },
  ),

  // Daily learning
  learningApiUrl: setting(address, env.LEARNING_URL),
  getTimeServer: setting(relativePath, "time-server"),
  checkMatchDay: on,
  checkForceMatchDay: off,
  forceSaveDailyToServer: off,
  hiddenUpdateNumAdded: off,
  hiddenUpdateNumAddedMore: off,
  learnMoreAboutStreakEn: page("streak"),
  learnMoreAboutStreakVi: page("vi/streak"),
  defaultAgeProfile: setting(text, "2000"),

  // Settings
  apiGetWhatsNewVersion: setting(optionalAddress, `${env.LISTS_URL}/whats-new`),
  parseResultWhatsNewVersion: setting(anyText, "list"),
  parseResultWhatsNewVersionSort: setting(text, "created_at:DESC"),
  whatsNew: setting(record({ isShow: flag }), { isShow: true }),
  linkWhatNewEn: page("whats-new"),
  linkWhatNewVi: page("vi/whats-new"),
  detailTopic: off,
  hideCheckDailyInPerformance: off,
  linkGoogleFormReportBug: form("report-bug"),

  // Servers may send these, but they change nothing in the app.
  showDuplicateRetryGameNotify: off,
  isGetSubYtFromServer: on,
  playInBackgroundDefault: off,
  linkGoogleFormReportGenSub: form("report-gen-sub"),
  oldMod: off,
  showOriginLearnReportChart: off,
  showMyList: on,
  typeNewApiChatAi: setting(anyText, ""),
  modelNewApiChatAi: setting(anyText, ""),
  timeForceOk: setting(number, 3000),
  listCheckYtHasHost: setting(
    list(address),
    [1, 2].map((store) => `${env.MEDIA_URL}backup${store}/{0}.mp4`),
  ),
  domainSearchYt: setting(list(address).min(1), [env.OUTSIDE_URL]),
  randomGetServer: off,
  getCacheYt: off,
};

/**
 * Taken from the value itself, so a new entry in the table is all it takes to make a setting known
 * to the types below.
 */
type Table = typeof remoteSettingsTable;

/**
 * With this as the parameter type of get, a misspelt name fails to compile instead of giving
 * undefined at run time.
 */
export type RemoteSettingKey = keyof Table;
/**
 * The type of a setting is that of its initial value, which the setting helper ties to what the
 * rule puts out. So it describes values after the check: a flag is boolean although the server may
 * send null, and numGetPrompt is number and not just 3. An empty initial list still gets the
 * element type of its rule, as in suggestReader. Where null is a real value, as for
 * offsetScrollContextCoures, readers have to handle it.
 */
export type RemoteSettings = { [Key in RemoteSettingKey]: Table[Key]["initial"] };
