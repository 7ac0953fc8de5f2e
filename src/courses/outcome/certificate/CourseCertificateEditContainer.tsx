/*
 * Connects the model and delegate of the certificate name screen to `CourseCertificateEditView`.
 * The view gets plain values and callbacks instead of the model, so typed text travels through
 * `onChangeTextCourse` into `displayCertName` and comes back as `text`.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { stage } from "@/exercises/stage/stage";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { CourseCertificateEditDelegate } from "./CourseCertificateEditDelegate";
import { CourseCertificateEditView } from "./CourseCertificateEditView";
import { ObservableCourseCertificateEditScreen } from "./ObservableCourseCertificateEditScreen";

export const CourseCertificateEditContainer = defineScreen({
  name: ScreenName.COURSE_CERTIFICATE_EDIT,
  theme: Theme.DARK,
  kind: "night",
  model: () => new ObservableCourseCertificateEditScreen(),
  delegate: ({ eventBus, observableScreen, navigatorDelegate }) =>
    new CourseCertificateEditDelegate(eventBus, observableScreen, navigatorDelegate),
  // The model is read here, not in the inner view, so new values reach that view as props. A
  // missing course gives an empty title.
  view: ({ observableScreen, screenDelegate, navigatorDelegate, rootStore }) => (
    <Screen
      testID={ScreenName.COURSE_CERTIFICATE_EDIT}
      observableScreen={observableScreen}
      useSafeAreaView
      style={{ backgroundColor: stage.ground }}
    >
      <CourseCertificateEditView
        courseTitle={rootStore.courseStore.courseDetail?.title ?? ""}
        text={observableScreen.displayCertName}
        isError={observableScreen.isErrorCertName}
        cantClickBtn={observableScreen.cantClickBtn}
        onChangeText={screenDelegate.onChangeTextCourse}
        clickGetCert={screenDelegate.checkCanGetCourseCert}
        onBack={() => navigatorDelegate.dismissScreen()}
      />
    </Screen>
  ),
  // Starts the field with the display name, or with the username when that is missing or empty, by
  // the same path that typing takes.
  onMount: ({ screenDelegate, rootStore }) => {
    const { displayName, username } = rootStore.userStore.existingCurrentUser;
    screenDelegate.onChangeTextCourse(displayName || username);
  },
});
