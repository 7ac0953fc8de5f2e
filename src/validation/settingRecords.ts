/*
 * Describes the compound values that a single setting can hold, such as game options, reading
 * history or subtitle styles. The settings tables of sets and users wrap these classes in `record`
 * or in a list of records, and the name of the row decides which one applies. The records carry no
 * sync times, because the row around them has those.
 */
import { DisplayLanguageTrigger } from "@/core/enums/DisplayLanguageTrigger";
import { DownloadStatusType } from "@/core/enums/DownloadStatusType";
import { DownloadType } from "@/core/enums/DownloadType";
import { ReviewPriority } from "@/core/enums/ReviewPriority";
import { ReviewStrategy } from "@/core/enums/ReviewStrategy";
import { SubtitlePos } from "@/core/enums/SubtitlePos";
import { SubtitleViewMode } from "@/core/enums/SubtitleViewMode";
import { ThemeTrigger } from "@/core/enums/ThemeTrigger";
import { TransFirst } from "@/core/enums/TransFirst";
import { resolverOf } from "@/core/validator/AbstractResolver";
import { anyText, boolean, date, number, oneOf, record, text } from "@/core/validator/rules";

// The records that settings of a user or a set hold.

const note = anyText.nullable().optional();
/**
 * Takes the numbers 3, 4 and 5 and refuses others, such as 2 or 6. It is exported because settings
 * of a set use it directly as their whole value, while the record below makes it optional.
 */
export const feedbackButtons = oneOf([3, 4, 5]);

// Older versions of the app wrote fewer keys into the next three records: their readers fill in the defaults.
export class FeatureSettingsResolver extends resolverOf({
  flashcardListeningEnabled: boolean.optional(),
  spacedRepetitionEnabled: boolean.optional(),
  writingEnabled: boolean.optional(),
  quizEnabled: boolean.optional(),
  reflexEnabled: boolean.optional(),
  multiEnabled: boolean.optional(),
  wordConstructorEnabled: boolean.optional(),
  speakingEnabled: boolean.optional(),
  matchEnabled: boolean.optional(),
  atomEnabled: boolean.optional(),
  rearrangeEnabled: boolean.optional(),
}) {}

/**
 * A missing key stays undefined here; no default is put in by the check. An empty object therefore
 * passes, and readers must cope with any key being absent.
 */
export class GameCommonSettingsResolver extends resolverOf({
  autoplayAudio: boolean.optional(),
  autoplayVideo: boolean.optional(),
  maxLimit: number.optional(),
  initialInterval: number.optional(),
  reviewStrategy: oneOf(ReviewStrategy).optional(),
  reviewPriority: oneOf(ReviewPriority).optional(),
  feedbackButtons: feedbackButtons.optional(),
  autoShowKeyboard: boolean.optional(),
  highlightOnError: boolean.optional(),
  vocabularyPool: text.optional(),
}) {}
/**
 * Adds nothing to its parent, so a rule that changes there changes for mixed games too.
 */
export class MixGameSettingsResolver extends GameCommonSettingsResolver {}

/**
 * Both dates are required and neither may be null, unlike the sync dates of a row.
 */
const times = { createdAt: date, updatedAt: date };
/**
 * Shared by clipboard entries, favourite sites, bookmarks and articles. Title, address and picture
 * may be null or missing, but the two dates may not.
 */
const page = { title: note, ...times, url: note, image: note };

export class SavedClipboardResolver extends resolverOf({
  id: text,
  ...page,
  text: note,
  fromWeb: boolean,
  webTitle: note,
}) {}
/**
 * Carries `alias` where its neighbours carry `id`, so code that looks entries up by `id` does not
 * fit this one.
 */
export class SavedFavoriteSiteResolver extends resolverOf({ alias: text, ...page }) {}
/**
 * The date is called `createdDate` here and in the reader history, so `times` cannot be spread
 * into them.
 */
export class ClipboardHistoryResolver extends resolverOf({ text: note, createdDate: date }) {}
export class WebBookmarkResolver extends resolverOf({ id: text, ...page }) {}
export class WebArticleResolver extends resolverOf({ id: text, ...page, content: note }) {}
/**
 * Picture, title and address may be missing but not null, which is stricter than in `page`.
 */
export class ReaderHistoryResolver extends resolverOf({
  id: text,
  isClipboard: boolean,
  image: anyText.optional(),
  title: anyText.optional(),
  url: anyText.optional(),
  updatedDate: date,
  createdDate: date,
}) {}

export class ReminderSettingsResolver extends resolverOf({
  reminderEnabled: boolean,
  hours: number,
  minutes: number,
}) {}

export class WordStoreSettingsResolver extends resolverOf({
  showDefinitionEn: boolean,
  showDefinitionYourLang: boolean,
  showPhonetic: boolean,
  showImage: boolean,
}) {}

export class GameSettingsResolver extends resolverOf({
  gameMode: anyText,
  playWithSpeak: boolean,
  soundEffects: boolean,
}) {}

/** The kind of download stands in `title`. */
export class DownloadDataResolver extends resolverOf({
  type: anyText,
  title: oneOf(DownloadType),
  status: oneOf(DownloadStatusType),
  url: anyText,
  id: anyText,
  name: anyText,
  ...times,
}) {}

/**
 * One rule for both subtitles, so the original and the translation keep the same keys.
 */
const subtitle = record({ language: anyText, languageAuto: anyText, fontSize: number, fontColor: anyText });
/**
 * No key is optional in any of the four groups: whoever changes one value has to store the whole
 * record again. A new key would make rows that were stored without it fail, unless it is optional.
 */
export class VideoDetailSettingsResolver extends resolverOf({
  mainSub: subtitle,
  transSub: subtitle,
  phonetic: record({ phonetic: anyText, fontSize: number, fontColor: anyText }),
  other: record({
    speed: number,
    visible: boolean,
    subFullView: boolean,
    autoJumpNextSub: number,
    delayShowSub: number,
    forwardRewind: number,
    subViewMode: oneOf(SubtitleViewMode),
    transFirst: oneOf(TransFirst),
    subPos: oneOf(SubtitlePos),
  }),
}) {}

/**
 * Even an empty object passes, so a reader cannot count on a screen name.
 */
export class LatestScreenResolver extends resolverOf({ screenName: note, time: note, item: note }) {}

/**
 * Both thresholds are required even while `autoArchiveEnabled` is false.
 */
export class AutoArchiveSettingsResolver extends resolverOf({
  autoArchiveEnabled: boolean,
  spacedRepetitionLevelThreshold: number,
  writingLevelThreshold: number,
}) {}
/**
 * The choice is wrapped in an object: the value of the setting is `{ trigger: ... }`, not the bare
 * enum value.
 */
export class ThemeSettingsResolver extends resolverOf({ trigger: oneOf(ThemeTrigger) }) {}
export class DisplayLanguageSettingsResolver extends resolverOf({ trigger: oneOf(DisplayLanguageTrigger) }) {}
