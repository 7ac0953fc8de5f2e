/*
 * Draws the sign that marks AI content: a white logo in a coloured square, with a title beside it.
 * One flag switches logo, square, text kind and text colour together, so the two sizes never mix.
 */
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { icons } from "@/core/theme/icons";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  /**
   * The small form goes with a finished meaning or an error, the large one with the row that asks
   * for an explanation.
   */
  isSmall?: boolean;
  /**
   * A default parameter is evaluated on each call, so the fallback string is read anew at every
   * render. An empty title is kept as it is.
   */
  title?: string;
}

/** Marks what comes from the AI. */
export function IconAiExplain({ isSmall = false, title = strings.AI_Explain }: Props) {
  const { note, secondaryText } = usePalette();
  return (
    <View style={styles.row}>
      <View style={[styles.logo, isSmall ? styles.small : styles.large]}>
        <icons.AiLogoWhite width={isSmall ? 12 : 22} color={paint.white} />
      </View>
      <DefaultText
        kind={isSmall ? "small" : "name"}
        style={[styles.title, { color: isSmall ? note : secondaryText }]}
      >
        {title}
      </DefaultText>
    </View>
  );
}

/**
 * The square leaves an even rim around the logo: 2 around 12 in 16, and 6 around 22 in 34. Row and
 * title both shrink, so a long title gives way instead of widening the row.
 */
const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: 8 },
  logo: { alignItems: "center", justifyContent: "center", backgroundColor: paint.assistant },
  small: { width: 16, height: 16, borderRadius: 4 },
  large: { width: 34, height: 34, borderRadius: 8 },
  title: { flexShrink: 1 },
});
