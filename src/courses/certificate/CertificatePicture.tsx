import { StyleSheet } from "react-native";
import { Picture } from "@/core/theme/Picture";
import { lessonStrings } from "../lessonStrings";
import { CERTIFICATE_RATIO } from "./drawCertificate";

export const CertificatePicture = ({ address }: { address: string }) => (
  <Picture
    testID="CERTIFICATE"
    source={{ uri: address }}
    label={lessonStrings.certificateHeading}
    style={styles.picture}
  />
);

const styles = StyleSheet.create({ picture: { width: "100%", aspectRatio: CERTIFICATE_RATIO } });
