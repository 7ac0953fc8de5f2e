/*
 * Lets the learner type a name and draws the certificate with it at the same time. Each change
 * goes through `onChangeTextCourse` into the model, and the view then builds both the field and
 * the drawing from `displayCertName`. The button and the keyboard's done key share
 * `checkCanGetCourseCert`, which either flags the name as wrong or dismisses this screen and
 * publishes the name.
 */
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
import {
  CourseCertificateEditDelegate,
  MAX_NAME,
  ObservableCourseCertificateEditScreen,
} from "./CourseCertificateEditDelegate";

/** The certificate takes shape while the learner writes the name. */
export const CourseCertificateEditContainer = defineScreen({
  name: ScreenName.COURSE_CERTIFICATE_EDIT,
  theme: Theme.DARK,
  kind: "night",
  model: () => new ObservableCourseCertificateEditScreen(),
  delegate: (screen) => new CourseCertificateEditDelegate(screen),
  // Fills in a first name through the same handler as typing, so the error flag is reset too. `||`
  // rather than `??` makes an empty display name fall back to the username.
  onMount: ({ screenDelegate, rootStore }) => {
    const { displayName, username } = rootStore.userStore.existingCurrentUser;
    screenDelegate.onChangeTextCourse(displayName || username);
  },
  view: ({ observableScreen, screenDelegate, navigatorDelegate, rootStore }) => {
    // `cantClickBtn` disables just the button; the keyboard can still submit, which is why the
    // delegate checks the flag again before it goes on.
    const { displayCertName: name, isErrorCertName, cantClickBtn } = observableScreen;
    const { onChangeTextCourse, checkCanGetCourseCert } = screenDelegate;
    const layout = useWindowDimensions();
    // Rebuilt on every render, so the drawing follows each letter. It carries the name as typed,
    // while the delegate publishes a tidied one: "Ann   Lee " is drawn with its spaces but sent as
    // "Ann Lee". Without an open course the title is empty.
    const certificate = {
      heading: lessonStrings.certificateHeading,
      name,
      courseTitle: rootStore.courseStore.courseDetail?.title ?? "",
      date: new Date().toLocaleDateString(getLanguage(), { dateStyle: "long" }),
    };
    // The error text gets `MAX_NAME`, the limit that the delegate tests, so message and check
    // can't drift apart. The drawing is hidden from screen readers, which find the name in the
    // field instead.
    return (
      <Screen
        testID={ScreenName.COURSE_CERTIFICATE_EDIT}
        observableScreen={observableScreen}
        useSafeAreaView
        style={{ backgroundColor: stage.ground }}
      >
        <ScreenBar left={<BackButton onPress={() => navigatorDelegate.dismissScreen()} />} />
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
                  value={name}
                  error={
                    isErrorCertName ? formatString(outcomeStrings.certificateNameError, MAX_NAME) : undefined
                  }
                  onChangeText={onChangeTextCourse}
                  onSubmitEditing={checkCanGetCourseCert}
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
                onPress={checkCanGetCourseCert}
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
      </Screen>
    );
  },
});

/**
 * The certificate is 360 wide but never wider than its parent, and its height follows from the
 * ratio: in a column of 300 it becomes 300 wide and 300 / `CERTIFICATE_RATIO` high. The drawing
 * inside fills that box, so it needs the ratio here to have a height.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 16, paddingBottom: 16 },
  name: { gap: 12 },
  title: { color: stage.text, textAlign: "center" },
  certificate: { alignSelf: "center", width: 360, maxWidth: "100%", aspectRatio: CERTIFICATE_RATIO },
  note: { color: stage.secondaryText, textAlign: "center" },
});
