import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { controlStrings } from "@/ui-framework/controls/controlStrings";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { PATIENCE } from "@/ui-framework/controls/LoadingView";

/** In the place of a meaning that is still looked up. Most are there before it shows anything. */
export function CardLoading() {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setIsLate, PATIENCE.lines, true);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View role="progressbar" aria-label={controlStrings.loading} aria-busy style={styles.loading}>
      {isLate ? <LoadingLines size={64} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ loading: { flex: 1, paddingHorizontal: 16, paddingTop: 12 } });
