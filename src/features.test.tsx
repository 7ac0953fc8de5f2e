import { screens } from "./features";
import { galleryScreens } from "./ui-framework/gallery/galleryScreens";
import { ScreenContainers } from "./ui-framework/registration/ScreenContainers";

jest.mock("@expo/vector-icons/Feather", () => "Feather");

/** Features that are still to come. Whoever builds a screen takes its name away; none is ever added. */
const notYetBuilt = [
  "ACTIVE_LISTENING_SCREEN",
  "CHAT_BOX_SCREEN",
  "CLIP_BOARD_HISTORY_SCREEN",
  "CONGRAT_PROGRESS_SCREEN",
  "COURSE_OLD_SCREEN",
  "CREATE_SITE_SCREEN",
  "CUT_CLIP_SCREEN",
  "DOWNLOADED_COURSE_CONTAINER",
  "DOWNLOAD_DATA_TERMS_SCREEN",
  "EDIT_SITE_SCREEN",
  "EXPLORE_SCREEN",
  "FAVORITE_SITE_SCREEN",
  "GAME_START_SCREEN",
  "HOME_SCREEN",
  "LIGHT_BOX_ROLE_SETTING_SCREEN",
  "LIGHT_BOX_UPLOAD_PDF",
  "MATERIAL_FILTER_SCREEN",
  "MIX_GAME_SCREEN",
  "MY_BOOK_MARK_SCREEN",
  "MY_LIBRARY_LIST_SCREEN",
  "OFFLINE_DISTIONARY_SCREEN",
  "OFFLINE_VIDEO_SCREEN",
  "ONBOARDING_STAR_LESSON_SCREEN",
  "ONBOARDING_SUGGEST_COURSE_SCREEN",
  "ONBOARDING_VIDEO_SCREEN",
  "PDF_READER_SCREEN",
  "PLAY_LIST_ADD_SCREEN",
  "PROGRESS_GAME_SCREEN",
  "QUICK_TUTORIAL_SCREEN",
  "QUIZ_VIDEO_GAME",
  "READER_SEARCH_SCREEN",
  "ROLE_PLAY_VIDEO_GAME_SCREEN",
  "SAVE_CLIP_BOARD_SCREEN",
  "SAVE_WEB_BOOK_MARK_SCREEN",
  "SCAN_READER_SCREEN",
  "SETTING_ONBOARDING_SCREEN",
  "SPEAKING_VIDEO_GAME_SCREEN",
  "TOPIC_DETAIL_SCREEN",
  "TRANS_READER_SCREEN",
  "VIDEO_FILTER_SETTING_SCREEN",
  "VIDEO_MY_LIST_SCREEN",
  "VIDEO_OFFLINE_SCREEN",
  "VIDEO_PLAY_LIST_SETTING_SCREEN",
  "VIDEO_RECENTLY_SETTING_SCREEN",
  "VIDEO_RECOMMEND_SCREEN",
  "VIDEO_SEARCH_SETTING_SCREEN",
  "VIDEO_SUGGEST_SCREEN",
  "WRITING_VIDEO_GAME_SCREEN",
];

test("every screen name opens a screen, but for the features that are still to come", () => {
  const { missing } = new ScreenContainers(screens.table, galleryScreens);
  expect(missing.sort()).toEqual(notYetBuilt.sort());
});

test.each(Object.entries(screens.table))("%s loads, and is what it is registered as", async (name, load) => {
  expect(await load()).toHaveProperty("displayName", name);
});
