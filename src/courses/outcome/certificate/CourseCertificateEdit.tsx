import { StyleSheet, useWindowDimensions, View } from "react-native";
import { SvgXml } from "react-native-svg";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { getLanguage } from "@/core/strings/currentLanguage";
import { formatString } from "@/core/strings/formatString";
import { stage } from "@/exercises/stage/stage";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ResultPage } from "@/ui-framework/controls/ResultPage";
import { TextField } from "@/ui-framework/controls/TextField";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { ScreenBar } from "@/ui-framework/top-bar/ScreenBar";
import { CERTIFICATE_RATIO, drawCertificate } from "../../certificate/drawCertificate";
import { lessonStrings } from "../../lessonStrings";
import { outcomeStrings } from "../outcomeStrings";
import { CourseCertificateEditDelegate, MAX_NAME } from "./CourseCertificateEditDelegate";
import { ObservableCourseCertificateEditScreen } from "./ObservableCourseCertificateEditScreen";

interface Props {
  courseTitle: string;
  text: string;
  isError: boolean;
  cantClickBtn: boolean;
  onChangeText(text: string): void;
  clickGetCert(): void;
  onBack(): void;
}

/** The certificate takes shape while the learner writes the name. */
function CourseCertificateEditView(props: Props) {
  const { courseTitle, text, isError, cantClickBtn, onChangeText, clickGetCert, onBack } = props;
  const layout = useWindowDimensions();
  const date = new Date().toLocaleDateString(getLanguage(), { dateStyle: "long" });
  const certificate = { heading: lessonStrings.certificateHeading, name: text, courseTitle, date };
  return (
    <>
      <ScreenBar left={<BackButton onPress={onBack} />} />
      <View style={styles.page}>
        <ResultPage
          layout={layout}
          note={
            <View style={styles.name}>
              <TextField
                testID="CERTIFICATE_NAME"
                label={outcomeStrings.certificateName}
                autoCapitalize="words"
                autoComplete="name"
                returnKeyType="done"
                value={text}
                error={isError ? formatString(outcomeStrings.certificateNameError, MAX_NAME) : undefined}
                onChangeText={onChangeText}
                onSubmitEditing={clickGetCert}
              />
              <DefaultText kind="note" style={styles.note}>
                {outcomeStrings.certificateNameNote}
              </DefaultText>
            </View>
          }
          buttons={
            <Button
              testID="GET_CERTIFICATE_BTN"
              size={ButtonSize.X_LARGE}
              text={lessonStrings.getCertificate}
              disabled={cantClickBtn}
              onPress={clickGetCert}
            />
          }
        >
          <DefaultText kind="title" role="heading" style={styles.title}>
            {lessonStrings.certificateReady}
          </DefaultText>
          <View aria-hidden style={styles.certificate}>
            <SvgXml xml={drawCertificate(certificate)} width="100%" height="100%" />
          </View>
        </ResultPage>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 16, paddingBottom: 16 },
  name: { gap: 12 },
  title: { color: stage.text, textAlign: "center" },
  certificate: { alignSelf: "center", width: 360, maxWidth: "100%", aspectRatio: CERTIFICATE_RATIO },
  note: { color: stage.secondaryText, textAlign: "center" },
});

export const CourseCertificateEditContainer = defineScreen({
  name: ScreenName.COURSE_CERTIFICATE_EDIT,
  theme: Theme.DARK,
  kind: "night",
  model: () => new ObservableCourseCertificateEditScreen(),
  delegate: ({ eventBus, observableScreen, navigatorDelegate }) =>
    new CourseCertificateEditDelegate(eventBus, observableScreen, navigatorDelegate),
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
  onMount: ({ screenDelegate, rootStore }) => {
    const { displayName, username } = rootStore.userStore.existingCurrentUser;
    screenDelegate.onChangeTextCourse(displayName || username);
  },
});
