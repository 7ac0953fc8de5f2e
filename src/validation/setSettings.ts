/*
 * Ties each setting of a set to the rule for its value and builds from that table the check for
 * one stored row. `settingRowOf` makes a record of name, value and sync times for each entry and
 * joins them into a union that is told apart by `dataName`. The name thus picks a single rule, and
 * the value is measured against that one alone. `SetResolver` uses the result for the rows in
 * `extraData`. Unlike the settings of a user, there is no second way in for unknown names: a row
 * whose name is not in the table fails.
 */
import { ReviewPriority } from "@/core/enums/ReviewPriority";
import { ReviewStrategy } from "@/core/enums/ReviewStrategy";
import { SetType } from "@/core/enums/SetType";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { resolverOf } from "@/core/validator/AbstractResolver";
import { boolean, list, number, oneOf, record, text } from "@/core/validator/rules";
import {
  ClipboardHistoryResolver,
  FeatureSettingsResolver,
  feedbackButtons,
  GameCommonSettingsResolver,
  MixGameSettingsResolver,
  ReaderHistoryResolver,
  SavedClipboardResolver,
  SavedFavoriteSiteResolver,
  WebArticleResolver,
  WebBookmarkResolver,
} from "./settingRecords";
import { settingRowOf } from "./settingRow";

/**
 * The keys are the values behind `SetExtraDataName`, which are what rows carry in `dataName`, so
 * changing such a value cuts off the rows stored under the old one. A new setting needs a line
 * here before its rows can pass. A row for `QUIZ_VOCABULARY_POOL` passes with "learned" or
 * "active" and fails with another text, even though that text would suit `SET_VOICE_READER`.
 * Tightening a rule also applies to rows that were stored earlier.
 */
const settings = {
  [SetExtraDataName.SET_FEATURE_SETTINGS]: record(FeatureSettingsResolver),
  [SetExtraDataName.SET_GAME_COMMON_SETTINGS]: record(GameCommonSettingsResolver),
  [SetExtraDataName.SET_MIX_GAME_SETTINGS]: record(MixGameSettingsResolver),
  [SetExtraDataName.SET_TYPE]: oneOf(SetType),
  [SetExtraDataName.PLAY_WITH_CONTEXT_MULTI]: boolean,
  [SetExtraDataName.PLAY_WITH_DEF_MULTI]: boolean,
  [SetExtraDataName.PLAY_AUDIO_MULTI]: boolean,
  [SetExtraDataName.PLAY_AUDIO_FILL]: boolean,
  [SetExtraDataName.PLAY_AUDIO_WC]: boolean,
  [SetExtraDataName.PLAY_AUDIO_REARRANGE]: boolean,
  [SetExtraDataName.QUIZ_VOCABULARY_POOL]: oneOf(["learned", "active"]),
  [SetExtraDataName.QUIZ_MULTIPLE_CHOICE_MAX_LIMIT]: number,
  [SetExtraDataName.QUIZ_WRITING_MAX_LIMIT]: number,
  [SetExtraDataName.QUIZ_WRITING_AUTO_SHOW_KEYBOARD]: boolean,
  [SetExtraDataName.QUIZ_WRITING_HIGHLIGHT_ON_ERROR]: boolean,
  [SetExtraDataName.SPACED_REPETITION_INITIAL_INTERVAL]: number,
  [SetExtraDataName.SPACED_REPETITION_MAX_LIMIT]: number,
  [SetExtraDataName.SPACED_REPETITION_REVIEW_STRATEGY]: oneOf(ReviewStrategy),
  [SetExtraDataName.SPACED_REPETITION_REVIEW_PRIORITY]: oneOf(ReviewPriority),
  [SetExtraDataName.SPACED_REPETITION_FEEDBACK_BUTTONS]: feedbackButtons,
  [SetExtraDataName.SPACED_REPETITION_AUTOPLAY_AUDIO]: boolean,
  [SetExtraDataName.SPACED_REPETITION_AUTOPLAY_AUDIO_BEFORE]: boolean,
  [SetExtraDataName.FLASHCARD_LISTENING_INITIAL_INTERVAL]: number,
  [SetExtraDataName.FLASHCARD_LISTENING_MAX_LIMIT]: number,
  [SetExtraDataName.FLASHCARD_LISTENING_REVIEW_STRATEGY]: oneOf(ReviewStrategy),
  [SetExtraDataName.FLASHCARD_LISTENING_REVIEW_PRIORITY]: oneOf(ReviewPriority),
  [SetExtraDataName.FLASHCARD_LISTENING_FEEDBACK_BUTTONS]: feedbackButtons,
  [SetExtraDataName.FLASHCARD_LISTENING_AUTOPLAY_AUDIO]: boolean,
  [SetExtraDataName.FLASHCARD_LISTENING_AUTOPLAY_AUDIO_BEFORE]: boolean,
  [SetExtraDataName.FLASHCARD_LISTENING_AUTOPLAY_DEFINITION]: boolean,
  [SetExtraDataName.FLASHCARD_LISTENING_AUTOPLAY_EXAMPLE]: boolean,
  [SetExtraDataName.FLASHCARD_LISTENING_BREAK_TIME]: number,
  [SetExtraDataName.WRITING_INITIAL_INTERVAL]: number,
  [SetExtraDataName.WRITING_MAX_LIMIT]: number,
  [SetExtraDataName.WRITING_REVIEW_PRIORITY]: oneOf(ReviewPriority),
  [SetExtraDataName.WRITING_FEEDBACK_BUTTONS]: feedbackButtons,
  [SetExtraDataName.WRITING_AUTOPLAY_AUDIO]: boolean,
  [SetExtraDataName.WRITING_AUTO_SHOW_KEYBOARD]: boolean,
  [SetExtraDataName.WRITING_HIGHLIGHT_ON_ERROR]: boolean,
  [SetExtraDataName.SET_VOICE_READER]: text,
  [SetExtraDataName.SET_VOICE_HIGH]: text,
  [SetExtraDataName.SET_VOICE_MEDIUM]: text,
  [SetExtraDataName.SET_SAVED_CLIPBOARD]: list(record(SavedClipboardResolver)),
  [SetExtraDataName.SET_SAVED_FAVORITE_SITE]: list(record(SavedFavoriteSiteResolver)),
  [SetExtraDataName.SET_CLIP_BOARD_HISTORY]: list(record(ClipboardHistoryResolver)),
  [SetExtraDataName.SET_READER_HISTORY]: list(record(ReaderHistoryResolver)),
  [SetExtraDataName.SET_WEB_BOOK_MARK]: list(record(WebBookmarkResolver)),
  [SetExtraDataName.SET_WEB_ARTICLE]: list(record(WebArticleResolver)),
};

/** A setting of a set, as it is stored and exchanged. */
export class SetExtraDataItemResolver extends resolverOf(settingRowOf(settings)) {}
