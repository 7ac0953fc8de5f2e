/*
 * Shows the settings of the current course: a switch for review reminders, and rows that lead to
 * its information, certificate, feedback and chat. The switch changes a copy in the model, not the
 * stored setting. The top bar button and the back press both end in the delegate's back, which
 * compares the copy with the stored value and saves a difference before the screen closes.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { SwitchRow } from "@/ui-framework/controls/SwitchRow";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { outcomeStrings } from "../outcomeStrings";
import { CourseSettingScreenDelegate, ObservableCourseSettingScreen } from "./CourseSettingScreenDelegate";

export const CourseSettingScreenContainer = defineScreen({
  name: ScreenName.COURSE_SETTING_SCREEN,
  // Takes the stored value as the starting point for the copy.
  model: ({ rootStore }) =>
    new ObservableCourseSettingScreen(rootStore.userStore.settings.notReminderCourseReview),
  delegate: (screen) => new CourseSettingScreenDelegate(screen),
  // The title is a function, so its text is read when the title is asked for.
  topBar: ({ screenDelegate }) =>
    new ObservableTitleTopBar({ title: () => strings.settings, left: createBackButton(screenDelegate.back) }),
  // Without this detour through the delegate, a changed choice would not be saved on a back press.
  // The result true says that the press was dealt with here.
  onBack: ({ screenDelegate }) => {
    screenDelegate.back();
    return true;
  },
  // The setting is stored as a negative, so the switch shows its opposite: false in the model
  // means that reminders are on.
  view: ({ rootStore, observableScreen, screenDelegate }) => {
    // May be missing: the group then has no header and no certificate row, while the other rows
    // stay.
    const { courseDetail } = rootStore.courseStore;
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
            onPress={screenDelegate.chatWithUs}
          />
        </SectionGroup>
      </SettingsPage>
    );
  },
});
