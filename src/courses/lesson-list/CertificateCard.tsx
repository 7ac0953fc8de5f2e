/*
 * Shows one of three views for the course certificate: the one already held, a notice that the
 * check failed, or the way to get one. The observable state decides which, and the component is an
 * observer, so it draws itself again when a field it read changes. Navigation and the repeated
 * check are left to the parent through callbacks, while sharing is started here.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { scenes } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import type { PlainScreenName } from "@/ui-framework/containers/ScreenParams";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { openShare } from "@/ui-framework/utils/openShare";
import type { ObservableCertCourse } from "../certificate/CertCourseDelegate";
import { CertificatePicture } from "../certificate/CertificatePicture";
import { lessonStrings } from "../lessonStrings";

interface Props {
  state: ObservableCertCourse;
  onOpen(screen: PlainScreenName): void;
  onCheckAgain(): void;
}

/** Says where the learner stands with the certificate of the course, and what can be done about it. */
export const CertificateCard = observer(function CertificateCard({ state, onOpen, onCheckAgain }: Props) {
  const { text, note } = usePalette();
  // These fields are read during the render, which is what subscribes the observer to them; values
  // copied out earlier would not bring a new drawing.
  const { hasCert, showImageCert, masteredLesson, address } = state;
  const { certificateHeld, certificateReady, earnCertificate } = lessonStrings;
  // Tested before the failed check, so a learner known to hold the certificate sees it even if a
  // check has failed.
  if (hasCert)
    return (
      <Card style={styles.held}>
        <DefaultText kind="listTitle" style={{ color: text }}>
          {certificateHeld}
        </DefaultText>
        {showImageCert ? <CertificatePicture address={address} /> : null}
        <Button
          kind="tinted"
          icon="share"
          text={lessonStrings.showCertificate}
          onPress={() => void openShare({ url: address })}
        />
      </Card>
    );
  // Without a certificate, a failed check says nothing reliable about the learner's standing, so a
  // retry is offered instead of the steps towards one.
  if (state.hasCheckFailed)
    return (
      <StateView
        testID="CERTIFICATE_UNCHECKED"
        kind="error"
        isCompact
        text={lessonStrings.certificateUnchecked}
        onAction={onCheckAgain}
      />
    );
  // Here showImageCert decides whether the button leads to the screen for getting the certificate
  // or to the one that explains it; in the held view above it decides whether the picture is
  // drawn. The const assertions keep the screen names literal, as onOpen expects a screen name and
  // not just a string.
  const way = showImageCert
    ? ({ name: ScreenName.COURSE_CERTIFICATE_EDIT, label: lessonStrings.getCertificate } as const)
    : ({ name: ScreenName.COURSE_CERTIFICATE, label: lessonStrings.howItWorks } as const);
  // The count of mastered lessons is left out at 0, so a beginner sees just the title and the
  // button. The title follows the same flag as the button, which keeps the two in step.
  return (
    <Card style={styles.card}>
      <Picture source={scenes.exam} width={72} fit="cover" style={styles.picture} />
      <View style={styles.texts}>
        <DefaultText kind="listTitle" style={{ color: text }}>
          {showImageCert ? certificateReady : earnCertificate}
        </DefaultText>
        {masteredLesson > 0 ? (
          <DefaultText kind="note" style={{ color: note }}>
            {formatString(lessonStrings.mastered, masteredLesson)}
          </DefaultText>
        ) : null}
        <Button kind="tinted" text={way.label} style={styles.button} onPress={() => onOpen(way.name)} />
      </View>
    </Card>
  );
});

/**
 * flex on the texts gives them the width left beside the 72 wide picture, and flex-start keeps the
 * button as wide as its label instead of stretching it across the column.
 */
const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: 16 },
  held: { gap: 12 },
  picture: { borderRadius: 12 },
  texts: { flex: 1, gap: 8 },
  button: { alignSelf: "flex-start" },
});
