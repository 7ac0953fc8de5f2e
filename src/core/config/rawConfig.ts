/*
 * Gathers the app's fixed settings in one object: service addresses from the environment, what a
 * user starts with, outward links, names and colours keyed by enum values, and the rules of the
 * games. It is built once, when the module loads, so a change of env after that has no effect
 * here. The sections of gameConfig are spread in near the end and stand beside general and user. A
 * section of the same name further up would be replaced by them, while video, audio, image, ad and
 * styles come later and win.
 */
import { CategorySortType } from "../enums/CategorySortType";
import { DisplayLanguageTrigger } from "../enums/DisplayLanguageTrigger";
import { Grade } from "../enums/Grade";
import { ReviewPriority } from "../enums/ReviewPriority";
import { ReviewStrategy } from "../enums/ReviewStrategy";
import { SetStatus } from "../enums/SetStatus";
import { SubType } from "../enums/SubType";
import { SubtitlePos } from "../enums/SubtitlePos";
import { SubtitleViewMode } from "../enums/SubtitleViewMode";
import { ThemeTrigger } from "../enums/ThemeTrigger";
import { TransFirst } from "../enums/TransFirst";
import { VocabularySortType } from "../enums/VocabularySortType";
import { VocabularyStatus } from "../enums/VocabularyStatus";
import { WordClass } from "../enums/WordClass";
import { env } from "./env";
import { gameConfig } from "./gameConfig";
import { styles } from "./styles";

/**
 * The top level of spaced repetition, and also both thresholds for automatic archiving, so by
 * default a word has to reach the very top before a threshold is met. Levels start at 0, which
 * makes eleven of them. The five colours under level are laid out for 0 to 10, so a higher maximum
 * also needs new bands there.
 */
const MAX_LEVEL = 10;
/** Hours until the first review. */
const INITIAL_INTERVAL = 4;

/**
 * The order matters: the first entry is also the mode that user.gameSettings starts with, so
 * putting "Relaxed" first would change that default too. With "as const" the type keeps the two
 * names themselves and not just string, and the list is read-only for the compiler.
 */
const gameModes = ["Classic", "Relaxed"] as const;

/**
 * Used twice: as a section of its own, and spread into mixGame, so a change here reaches both
 * unless mixGame overrides it. It does so for maxLimit, which is 10 here and 5 there, and that
 * works only because its own line comes after the spread. The first interval is the constant that
 * spacedRepetition uses as well, so the three stay equal at 4 hours. Without "as const" the type
 * of feedbackButtons would widen from 4 to number, as it does for maxLimit.
 */
const gameCommonSettings = {
  autoplayAudio: true,
  autoplayVideo: true,
  maxLimit: 10,
  initialInterval: INITIAL_INTERVAL,
  reviewStrategy: ReviewStrategy.ALTERNATING,
  reviewPriority: ReviewPriority.DUE_TERMS_FIRST,
  feedbackButtons: 4 as const,
  autoShowKeyboard: true,
  highlightOnError: true,
  vocabularyPool: "active",
};

/**
 * In rawConfig, mainSub and transSub are this very object and not two copies. Writing to one of
 * them in place would therefore change the other as well, so copy it before changing a field. The
 * phonetic line does not share it: it has no language fields and a smaller font, 14 in place of
 * 16.
 */
const subtitle = { language: "", languageAuto: "", fontSize: 16, fontColor: "" };

/** Pages of the makers' site: it sends visitors on to wherever these live now. */
const page = (name: string) => `${env.SERVER_URL}/${name}`;

/** The build configuration before it is checked. */
export const rawConfig = {
  general: {
    urlHi: env.MEDIA_URL,
    magicLink: env.MEDIA_CODES ?? false,
    SSO_API: env.SSO_URL,
    API_END_POINT_SUB: env.ACCOUNT_URL,
    API_URL_V2: env.CONTENT_URL,
    CMS_URL: env.LISTS_URL,
    CMS_URL_CHAT_V2: env.AI_URL,
    learningApiUrl: env.LEARNING_URL,
    EXPIRE_TOKEN_DAY: 60,
    animationDuration: 250,
    guestEmailDomain: "@guest.tovi.app",
    /** Where learners get help. */
    supportEmail: env.SUPPORT_EMAIL ?? `support@${new URL(env.SERVER_URL).hostname}`,
    /** Only of guest accounts from before each guest got a password of their own. */
    guestPassword: env.GUEST_PASSWORD ?? "",
  },
  user: {
    defaultDisplayLanguageSettings: { trigger: DisplayLanguageTrigger.ALWAYS_EN },
    defaultThemeSettings: { trigger: ThemeTrigger.ALWAYS_LIGHT },
    defaultGlobalAutoArchive: {
      autoArchiveEnabled: false,
      spacedRepetitionLevelThreshold: MAX_LEVEL,
      writingLevelThreshold: MAX_LEVEL,
    },
    defaultGlobalReminder: { reminderEnabled: false, hours: 20, minutes: 0 },
    defaultGoalSetting: 0,
    defaultLevelSetting: 1,
    defaultNativeLanguage: "vi",
    /** Who has set nothing is reminded of their streak at this time, and can switch that off here. */
    defaultNotification: { dailyTrainingReminder: true, reminderMeAt: "8:00 PM" },
    /** None chosen: the device's own holds. */
    defaultTimezone: "",
    gameSettings: { gameMode: gameModes[0], playWithSpeak: true, soundEffects: true },
    videoDetailSettings: {
      mainSub: subtitle,
      transSub: subtitle,
      phonetic: { phonetic: "", fontSize: 14, fontColor: "" },
      other: {
        speed: 1,
        visible: true,
        subFullView: true,
        autoJumpNextSub: 0,
        delayShowSub: 0,
        forwardRewind: 10,
        subViewMode: SubtitleViewMode.normal,
        transFirst: TransFirst.Off,
        subPos: SubtitlePos.bothBottom,
      },
    },
    wordStoreSettings: {
      showDefinitionEn: true,
      showDefinitionYourLang: true,
      showPhonetic: true,
      showImage: true,
    },
    passwordMinLength: 8,
  },
  links: {
    facebookPage: page("facebook-app"),
    facebookPageFallback: page("facebook"),
    reddit: page("reddit"),
    twitter: page("twitter"),
    wendSheetsAddOn: { installTutorial: page("sheets/install"), useTutorial: page("sheets/use") },
    support: {
      messenger: page("messenger"),
      messengerVi: page("messenger-vi"),
      zalo: page("zalo"),
      discord: page("discord"),
      telegram: page("telegram"),
      whatsApp: page("whatsapp?text=&type=phone_number&app_absent=0"),
    },
    linkWendLandingPageFromSettingEn: page("en"),
    linkWendLandingPageFromSettingVi: page("vi"),
  },
  set: {
    defaultFeatureSettings: {
      spacedRepetitionEnabled: true,
      flashcardListeningEnabled: true,
      writingEnabled: true,
      quizEnabled: true,
      reflexEnabled: true,
      multiEnabled: true,
      speakingEnabled: true,
      wordConstructorEnabled: true,
      matchEnabled: true,
      atomEnabled: true,
      rearrangeEnabled: true,
    },
    statusMap: {
      [SetStatus.ACTIVE]: { name: "active" },
      [SetStatus.ARCHIVED]: { name: "archived" },
      [SetStatus.DELETED]: { name: "deleted" },
    },
  },
  vocabulary: {
    sortMap: {
      [VocabularySortType.SORT_BY_CREATION_TIME_DESC]: { alias: "SORT_BY_CREATION_TIME_DESC_VOCAB" },
      [VocabularySortType.SORT_BY_CREATION_TIME_ASC]: { alias: "SORT_BY_CREATION_TIME_ASC_VOCAB" },
      [VocabularySortType.SORT_BY_NAME_ASC]: { alias: "SORT_BY_NAME_ASC" },
      [VocabularySortType.SORT_BY_NAME_DESC]: { alias: "SORT_BY_NAME_DESC" },
    },
    statusMap: {
      [VocabularyStatus.ACTIVE]: { name: "active" },
      [VocabularyStatus.STARED]: { name: "starred" },
      [VocabularyStatus.IGNORED]: { name: "ignored" },
      [VocabularyStatus.ARCHIVED]: { name: "archived" },
      [VocabularyStatus.DELETED]: { name: "deleted" },
    },
    fetchLimit: 50,
  },
  manage: { fetchCategoryLimit: 20 },
  category: {
    sortMap: {
      [CategorySortType.SORT_BY_NAME_ASC]: { alias: "SORT_BY_NAME_ASC" },
      [CategorySortType.SORT_BY_NAME_DESC]: { alias: "SORT_BY_NAME_DESC" },
      [CategorySortType.SORT_BY_COUNT_DESC]: { alias: "SORT_BY_COUNT_DESC" },
      [CategorySortType.SORT_BY_COUNT_ASC]: { alias: "SORT_BY_COUNT_ASC" },
      [CategorySortType.SORT_BY_CREATION_TIME_ASC]: { alias: "SORT_BY_CREATION_TIME_ASC_VOCAB" },
      [CategorySortType.SORT_BY_CREATION_TIME_DESC]: { alias: "SORT_BY_CREATION_TIME_DESC_VOCAB" },
    },
  },
  /** For the levels 0, 1 to 3, 4 to 6, 7 to 8, and 9 to 10. */
  level: {
    colorMap: [
      styles.grayMediumLight,
      styles.warningExtreme,
      styles.warningSmooth,
      styles.successLime,
      styles.successGreen,
    ],
  },
  builtInWordClass: {
    map: {
      [WordClass.NOUN]: { abbr: "n" },
      [WordClass.VERB]: { abbr: "v" },
      [WordClass.ADJECTIVE]: { abbr: "adj" },
      [WordClass.ADVERB]: { abbr: "adv" },
      [WordClass.PREPOSITION]: { abbr: "prep" },
      [WordClass.PHRASAL_VERB]: { abbr: "phr v" },
      [WordClass.IDIOM]: { abbr: "idiom" },
      [WordClass.PRONOUN]: { abbr: "pron" },
    },
  },
  reviewGrade: {
    gradeMap: {
      [Grade.POOR]: { color: "#C2412D" },
      [Grade.FAIR]: { color: "#A65B08" },
      [Grade.GOOD]: { color: "#2B7A4B" },
      [Grade.GREAT]: { color: "#0F7A80" },
      [Grade.SUPERB]: { color: styles.primaryColor },
    },
  },
  spacedRepetition: { defaultInitialInterval: INITIAL_INTERVAL, maxLevel: MAX_LEVEL, minPerLesson: 1 },
  gameMode: gameModes,
  gameCommonSettings,
  mixGame: {
    ...gameCommonSettings,
    // Each of them is asked in several ways.
    maxLimit: 5,
    backgroundColor: styles.bgPrimaryColor,
    heart: gameConfig.multi.heart,
    // The most that any kind of question gives.
    scorePerWordFirst: 50,
    scorePerWordSecond: gameConfig.multi.scorePerWordSecond,
    scorePerFalse: gameConfig.multi.scorePerFalse,
    timeMaxPoint: gameConfig.multi.timeMaxPoint,
    timePerQuestion: gameConfig.multi.timePerQuestion,
  },
  ...gameConfig,
  video: {
    defaultTypeSubFilter: [SubType.tovi, SubType.youtube] as readonly SubType[],
    /** The entry of the list of durations that takes all. */
    defaultDurationFilter: 1,
  },
  audio: { cacheFolderName: "audio" },
  image: { cacheFolderName: "images" },
  ad: { showAdTimeout: 5000 },
  styles,
};
