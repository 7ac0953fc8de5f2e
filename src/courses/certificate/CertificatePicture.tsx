import { StyleSheet, useWindowDimensions } from "react-native";
import { Picture } from "@/core/theme/Picture";
import { lessonStrings } from "../lessonStrings";
import { CERTIFICATE_RATIO } from "./drawCertificate";

/** At most half as high as the window, so that what follows it is in view on a lying phone. */
export function CertificatePicture({ address }: { address: string }) {
  const maxWidth = (useWindowDimensions().height / 2) * CERTIFICATE_RATIO;
  return (
    <Picture
      testID="CERTIFICATE"
      source={{ uri: address }}
      label={lessonStrings.certificateHeading}
      style={[styles.picture, { maxWidth }]}
    />
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: "center", width: "100%", aspectRatio: CERTIFICATE_RATIO },
});
