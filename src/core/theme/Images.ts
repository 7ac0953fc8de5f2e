/*
 * Gathers the app's pictures into one table, whose values are drawings made from SVG assets or
 * descriptions of icons with a size and a colour. The assets pass through `drawings` in named
 * groups, and several keys of the table may point at one drawing, so a changed asset shows under
 * each of them. Flags are found by language code: the first country code of a language selects its
 * flag, and without a match the unknown flag stands in. A code that `languageTable` lacks gives
 * undefined, so the reader has to turn to `any` itself.
 */
import { languageTable } from "../config/languageTable";
import { styles } from "../config/styles";
import { drawings } from "./drawings";
import { flags } from "./flags";
import type { IconPicture, PictureSource } from "./PictureSource";

/**
 * Only describes an icon; nothing is drawn or loaded here. The colour is part of the description,
 * so one shape in two colours needs two entries: the plus of size 16 exists once in `BLACK` and
 * once in `MILK`. Many keys repeat the size, as `ADD_WHITE_22X22` does with 22, so key and number
 * have to be changed together. The entries are made once, when the module loads, and shared by all
 * who read them.
 */
const icon = (name: IconPicture["icon"], size: number, color: string): IconPicture => ({
  icon: name,
  size,
  color,
});

/**
 * Named for its look, but the value is that of the light style's high emphasis and changes with
 * it. It is read once on loading, so an icon does not follow a later change of `styles`.
 */
const BLACK = styles.light.highEmphasis;
/**
 * The same emphasis from the dark style. Each key with MILK has a partner with BLACK that differs
 * in colour alone, such as `EYE_MILK_24X24` and `EYE_BLACK_24X24`; whoever reads the table chooses
 * between them.
 */
const MILK = styles.dark.highEmphasis;
/**
 * Taken from the light style only and without a dark partner, so the icons that use it look the
 * same in both styles.
 */
const GREY = styles.light.lowEmphasis;

/** Tovi in every mood. */
export const tovi = drawings({
  happy: require("../../assets/art/tovi-happy.svg"),
  joy: require("../../assets/art/tovi-joy.svg"),
  listening: require("../../assets/art/tovi-listening.svg"),
  look: require("../../assets/art/tovi-look.svg"),
  reading: require("../../assets/art/tovi-reading.svg"),
  sad: require("../../assets/art/tovi-sad.svg"),
  sleep: require("../../assets/art/tovi-sleep.svg"),
  studying: require("../../assets/art/tovi-studying.svg"),
  surprised: require("../../assets/art/tovi-surprised.svg"),
  wink: require("../../assets/art/tovi-wink.svg"),
});

/** Scenes for covers, topics and empty shelves. */
export const scenes = drawings({
  balloon: require("../../assets/art/scene-balloon.svg"),
  bicycle: require("../../assets/art/scene-bicycle.svg"),
  books: require("../../assets/art/scene-books.svg"),
  cafe: require("../../assets/art/scene-cafe.svg"),
  city: require("../../assets/art/scene-city.svg"),
  exam: require("../../assets/art/scene-exam.svg"),
  hills: require("../../assets/art/scene-hills.svg"),
  job: require("../../assets/art/scene-job.svg"),
  lanterns: require("../../assets/art/scene-lanterns.svg"),
  lighthouse: require("../../assets/art/scene-lighthouse.svg"),
  map: require("../../assets/art/scene-map.svg"),
  market: require("../../assets/art/scene-market.svg"),
  noodles: require("../../assets/art/scene-noodles.svg"),
  notebook: require("../../assets/art/scene-notebook.svg"),
  plane: require("../../assets/art/scene-plane.svg"),
  plant: require("../../assets/art/scene-plant.svg"),
  rain: require("../../assets/art/scene-rain.svg"),
  saturn: require("../../assets/art/scene-saturn.svg"),
  stage: require("../../assets/art/scene-stage.svg"),
  talk: require("../../assets/art/scene-talk.svg"),
  tea: require("../../assets/art/scene-tea.svg"),
  television: require("../../assets/art/scene-television.svg"),
  train: require("../../assets/art/scene-train.svg"),
  vinyl: require("../../assets/art/scene-vinyl.svg"),
  whale: require("../../assets/art/scene-whale.svg"),
});

/**
 * One drawing for each of the levels 1 to 3, in this order. `Images` lists each of them twice, as
 * `STREAK_BADGE_LV1` and `STREAK_LV1` for the first level, so both change together. The state
 * without a streak has no drawing here and uses a sad `tovi`.
 */
const goals = drawings({
  riceBowl: require("../../assets/art/goal-rice-bowl.svg"),
  riceCake: require("../../assets/art/goal-rice-cake.svg"),
  sashimi: require("../../assets/art/goal-sashimi.svg"),
});

/**
 * Spread into `Images` as it is, so a key renamed here is renamed for all readers of that table,
 * and a key of the same name further down there would replace it. Each tab has a partner ending in
 * `_ACTIVE`; the signs after them have none. Keys and file names may differ: `MY_LIBRARY` is drawn
 * by tab-practice and `MORE` by tab-profile. The paths are written out in full because a bundler
 * finds assets by the literal text of `require`.
 */
const tabsAndSigns = drawings({
  COURSE: require("../../assets/art/tab-course.svg"),
  COURSE_ACTIVE: require("../../assets/art/tab-course-active.svg"),
  MATERIAL: require("../../assets/art/tab-material.svg"),
  MATERIAL_ACTIVE: require("../../assets/art/tab-material-active.svg"),
  MY_LIBRARY: require("../../assets/art/tab-practice.svg"),
  MY_LIBRARY_ACTIVE: require("../../assets/art/tab-practice-active.svg"),
  TRACKING: require("../../assets/art/tab-tracking.svg"),
  TRACKING_ACTIVE: require("../../assets/art/tab-tracking-active.svg"),
  MORE: require("../../assets/art/tab-profile.svg"),
  MORE_ACTIVE: require("../../assets/art/tab-profile-active.svg"),
  POINT: require("../../assets/art/sign-bolt.svg"),
  COIN: require("../../assets/art/sign-coin.svg"),
  STREAK: require("../../assets/art/sign-flame.svg"),
  FREEZE: require("../../assets/art/sign-snow.svg"),
  STAR: require("../../assets/art/sign-star.svg"),
});

/** The pictures of the app, by what they stand for. Drawn by `Picture`. */
export const Images = {
  // Dialogs and notes
  WONDER: tovi.look,
  NO_IDEA: tovi.look,
  BIG_SMILE: tovi.joy,
  SMALL_SMILE: tovi.happy,
  EGG_MAN_DELETE: tovi.sad,
  EGG_MAN_DETERMINED: tovi.studying,
  EGG_MAN_LOOK_LEFT: tovi.look,
  EGG_MAN_WINK: tovi.happy,
  EMPTY_ICON: tovi.sleep,
  AVATAR: tovi.happy,
  EXPLAIN: tovi.reading,
  THANKYOU: tovi.joy,
  REMIND: tovi.listening,
  noti_reminder_icon: tovi.listening,
  CHECKED_ICON: icon("check-circle", 48, styles.successGreen),

  ...tabsAndSigns,

  // Daily goals
  ZERO_STREAK: tovi.sad,
  STREAK_BADGE_LV1: goals.riceBowl,
  STREAK_BADGE_LV2: goals.riceCake,
  STREAK_BADGE_LV3: goals.sashimi,
  STREAK_LV1: goals.riceBowl,
  STREAK_LV2: goals.riceCake,
  STREAK_LV3: goals.sashimi,

  // First steps
  INTRO_2_1: tovi.listening,
  INTRO_2_2: tovi.reading,
  QUICK_LESSON: tovi.studying,
  MASCOT_SUPER_MAN: tovi.joy,
  VIDEO_IMG: scenes.train,
  NEWS_IMG: scenes.books,

  // Library
  WORD_BANK: scenes.books,
  WORD_BANK_BG: scenes.books,
  CLIP_BANK: scenes.train,
  CLIP_BANK_BG: scenes.train,
  PLAY_LIST: scenes.vinyl,
  PLAY_LIST_THUMBNAIL: scenes.vinyl,
  CLIP_BOARD: scenes.cafe,
  CLIP_BOARD_THUMBNAIL: scenes.cafe,
  DOCUMENT: scenes.job,
  PDF_THUMBNAIL: scenes.job,
  RECORDING: tovi.listening,
  BOOK_MARK_ICON: icon("bookmark", 16, GREY),
  CONTINUE_BG: scenes.hills,

  // Games
  BgGameOver: tovi.sad,
  ProgressResult: tovi.joy,

  // Icons in one colour
  ADD_BLACK_16X16: icon("plus", 16, BLACK),
  ADD_MILK_16X16: icon("plus", 16, MILK),
  ADD_WHITE_22X22: icon("plus", 22, styles.white),
  ARROW_LEFT_BLACK_24X24: icon("arrow-left", 24, BLACK),
  ARROW_LEFT_GREEN_22X22: icon("arrow-left", 22, styles.successGreen),
  ARROW_LEFT_MILK_24X24: icon("arrow-left", 24, MILK),
  ARROW_LEFT_WHITE_22X22: icon("arrow-left", 22, styles.white),
  ARROW_RIGHT_BLACK_24X24: icon("arrow-right", 24, BLACK),
  ARROW_RIGHT_MILK_24X24: icon("arrow-right", 24, MILK),
  CHECK_BLUE_22X22: icon("check-square", 22, styles.primaryColor),
  CHECK_GREEN_14X14: icon("check", 14, styles.successGreen),
  EDIT_BLACK_24X24: icon("edit-2", 24, BLACK),
  EDIT_MILK_24X24: icon("edit-2", 24, MILK),
  EYE_BLACK_24X24: icon("eye", 24, BLACK),
  EYE_MILK_24X24: icon("eye", 24, MILK),
  HORIZONTAL_DOTS_WHITE_22X22: icon("more-horizontal", 22, styles.white),
  MORE_BLACK_24X24: icon("more-vertical", 24, BLACK),
  MORE_MILK_24X24: icon("more-vertical", 24, MILK),
  PAUSE_GREEN_22X22: icon("pause", 22, styles.successGreen),
  REMOVE_GREY_16X16: icon("x", 16, GREY),
  SEARCH_GREY_14X14: icon("search", 14, GREY),
  SEARCH_WHITE_22X22: icon("search", 22, styles.white),
  SPEAKER_BLACK_24X24: icon("volume-2", 24, BLACK),
  SPEAKER_MILK_24X24: icon("volume-2", 24, MILK),
  SYNC_WHITE_20X20: icon("refresh-cw", 20, styles.white),
  UNCHECK_GREY_22X22: icon("square", 22, GREY),
  TRANSLATE_BY_GOOGLE_COLOR_SHORT: icon("globe", 14, styles.azure),
  TRANSLATE_BY_GOOGLE_WHITE_SHORT: icon("globe", 14, styles.white),

  /** By language code; `any` serves every other one. */
  FLAG_ICONS_BY_LANGUAGE_CODE: {
    any: flags._unknown,
    ...Object.fromEntries(
      languageTable.map(({ code, countryCodes }) => [
        code,
        flags[countryCodes[0] as keyof typeof flags] ?? flags._unknown,
      ]),
    ),
  } as { readonly any: PictureSource } & Readonly<Record<string, PictureSource | undefined>>,
};
