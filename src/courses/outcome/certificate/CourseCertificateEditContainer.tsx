import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { gameScreenStyles } from "@/exercises/play/gameScreenStyles";
import { stage } from "@/exercises/stage/stage";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { CourseCertificateEditDelegate } from "./CourseCertificateEditDelegate";
import { CourseCertificateEditView } from "./CourseCertificateEditView";
import { ObservableCourseCertificateEditScreen } from "./ObservableCourseCertificateEditScreen";

export const CourseCertificateEditContainer = defineScreen({
  name: ScreenName.COURSE_CERTIFICATE_EDIT,
  theme: Theme.DARK,
  styles: gameScreenStyles.screen,
  model: ({ componentId }) => new ObservableCourseCertificateEditScreen(componentId),
  delegate: ({ eventBus, observableScreen, navigatorDelegate }) =>
    new CourseCertificateEditDelegate(eventBus, observableScreen, navigatorDelegate),
  view: ({ props, observableScreen, screenDelegate, navigatorDelegate }) => (
    <Screen
      testID={ScreenName.COURSE_CERTIFICATE_EDIT}
      observableScreen={observableScreen}
      useSafeAreaView
      style={{ backgroundColor: stage.ground }}
    >
      <CourseCertificateEditView
        courseTitle={props.rootStore.courseStore.courseDetail?.title ?? ""}
        text={observableScreen.displayCertName}
        isError={observableScreen.isErrorCertName}
        cantClickBtn={observableScreen.cantClickBtn}
        onChangeText={screenDelegate.onChangeTextCourse}
        clickGetCert={screenDelegate.checkCanGetCourseCert}
        onBack={() => navigatorDelegate.dismissScreen()}
      />
    </Screen>
  ),
  onMount: ({ props, screenDelegate }) => {
    const { displayName, username } = props.rootStore.userStore.existingCurrentUser;
    screenDelegate.onChangeTextCourse(displayName || username);
  },
});
