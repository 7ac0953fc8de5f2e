/*
 * Lists four screens for downloaded content: videos, lessons, the dictionary and the files of
 * terms. It defines no model or delegate of its own: each row names its target by screen, and the
 * group is handed the navigator to go there. Another way takes one more row.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { settingsStrings } from "../settingsStrings";
import { SettingsGroup } from "../shared/SettingsGroup";

/** The ways to all that was downloaded. */
export const OfflineLearningSettingScreenContainer = defineScreen({
  name: ScreenName.OFFLINE_LEARNING_SETTING_SCREEN,
  topBarID: "MORE_TOP_BAR",
  // A function, so that the string is read when the title is needed and not when the module loads.
  title: () => strings.Offline_Learning_settings,
  view: ({ observableScreen, navigatorDelegate }) => (
    <SettingsPage testID="OFFLINE_LEARNING_SETTING_SCREEN" observableScreen={observableScreen}>
      <SettingsGroup
        navigatorDelegate={navigatorDelegate}
        rows={[
          {
            testID: "OFFLINE_VIDEO_BTN",
            icon: "film",
            text: strings.Offline_videos,
            screen: ScreenName.OFFLINE_VIDEO_SCREEN,
          },
          {
            testID: "OFFLINE_LESSON_BTN",
            icon: "play-circle",
            text: strings.Offline_lesson,
            screen: ScreenName.DOWNLOADED_COURSE_CONTAINER,
          },
          {
            testID: "OFFLINE_DIC_BTN",
            icon: "book",
            text: strings.Offline_dictionary,
            screen: ScreenName.OFFLINE_DICTIONARY_SCREEN,
          },
          {
            testID: "DOWNLOAD_TERMS_BTN",
            icon: "image",
            text: strings.download_data,
            description: settingsStrings.termFiles,
            screen: ScreenName.DOWNLOAD_DATA_TERMS_SCREEN,
          },
        ]}
      />
    </SettingsPage>
  ),
});
