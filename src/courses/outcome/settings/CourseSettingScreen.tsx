import { ChatWhere } from "@/core/enums/ChatWhere";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { SettingSaveDelegate } from "@/state/settings/SettingSaveDelegate";
import { ChatDelegate } from "@/state/support/ChatDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { SwitchRow } from "@/ui-framework/controls/SwitchRow";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { outcomeStrings } from "../outcomeStrings";
import { CourseSettingScreenDelegate, ObservableCourseSettingScreen } from "./CourseSettingScreenDelegate";

type Props = OpenScreen<object, ObservableCourseSettingScreen, CourseSettingScreenDelegate>;

function CourseSettingScreen({ props, observableScreen, screenDelegate }: Props) {
  const { courseDetail } = props.rootStore.courseStore;
  return (
    <SettingsPage testID={ScreenName.COURSE_SETTING_SCREEN} observableScreen={observableScreen}>
      <SectionGroup header={courseDetail?.title}>
        <SwitchRow
          testID="REMIND_REVIEW"
          icon="bell"
          leftText={outcomeStrings.remindReview}
          description={outcomeStrings.remindReviewNote}
          value={!observableScreen.notReminderCourseReview}
          onChange={screenDelegate.setReviewRemind}
        />
        <SectionRow
          showArrow
          testID="COURSE_INFO_BTN"
          icon="info"
          leftText={strings.courseInformation}
          onPress={screenDelegate.goToInfoCourse}
        />
        {courseDetail?.hasCerfiticate ? (
          <SectionRow
            showArrow
            testID="CERTIFICATE_BTN"
            icon="award"
            leftText={strings.courseCertificate}
            onPress={screenDelegate.goToCourseCertificate}
          />
        ) : null}
      </SectionGroup>
      <SectionGroup>
        <SectionRow
          showArrow
          testID="FEEDBACK_BTN"
          icon="message-square"
          leftText={outcomeStrings.giveFeedback}
          onPress={screenDelegate.showFeedbackCourse}
        />
        <SectionRow
          showArrow
          testID="CHAT_BTN"
          icon="message-circle"
          leftText={strings.chatWithUs}
          onPress={() => screenDelegate.getChatDelegate.chatWithUs(ChatWhere.COURSE)}
        />
      </SectionGroup>
    </SettingsPage>
  );
}

export const CourseSettingScreenContainer = defineScreen({
  name: ScreenName.COURSE_SETTING_SCREEN,
  model: ({ rootStore }) =>
    new ObservableCourseSettingScreen(rootStore.userStore.settings.notReminderCourseReview),
  delegate: ({ eventBus, dialogDelegate, navigatorDelegate, observableScreen, rootStore }) =>
    new CourseSettingScreenDelegate(
      observableScreen,
      dialogDelegate,
      navigatorDelegate,
      rootStore,
      new SettingSaveDelegate(eventBus, new RequestDialogs(dialogDelegate), navigatorDelegate),
      new ChatDelegate(eventBus, navigatorDelegate, rootStore.userStore),
    ),
  topBar: ({ screenDelegate }) =>
    new ObservableTitleTopBar({ title: () => strings.settings, left: createBackButton(screenDelegate.back) }),
  view: CourseSettingScreen,
  onBack: ({ screenDelegate }) => {
    screenDelegate.back();
    return true;
  },
});
