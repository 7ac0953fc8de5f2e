/*
 * Covers its parent with a centred loading sign that screen readers announce as progress.
 */
import { StyleSheet, View } from "react-native";
import { ScreenSize } from "@/core/theme/ScreenSize";
import { controlStrings } from "@/ui-framework/controls/controlStrings";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";

/** Lies over its whole parent. */
export const LoadingSpinner = () => (
  <View role="progressbar" aria-label={controlStrings.loading} style={styles.overlay}>
    <LoadingLines size={ScreenSize.responsiveHeight(50)} />
  </View>
);

/**
 * The zIndex lifts the overlay above siblings with a lower one, even those rendered after it.
 */
const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: 100, alignItems: "center", justifyContent: "center" },
});
