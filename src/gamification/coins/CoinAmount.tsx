/*
 * Draws the coin picture beside a formatted number, as one row that a screen reader takes as a
 * single element.
 */
import { StyleSheet, View } from "react-native";
import { countText } from "@/core/strings/countText";
import { formatNumber } from "@/core/strings/formatNumber";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { gamificationStrings } from "../gamificationStrings";

interface Props {
  testID?: string;
  coin: number;
  size?: number;
}

/** A number of coins with their sign. */
export function CoinAmount({ testID, coin, size = 22 }: Props) {
  // `size` sets the width of the picture alone; the number keeps its font size of 16. The row is
  // `accessible` with its own label, so the counted text is read out instead of the bare number.
  const palette = usePalette();
  const text = formatNumber(coin);
  return (
    <View
      testID={testID}
      accessible
      aria-label={countText(coin, gamificationStrings.oneCoin, gamificationStrings.coinAmount)}
      style={styles.row}
    >
      <Picture source={Images.COIN} width={size} />
      <DefaultText style={[styles.number, { color: palette.text }]}>{text}</DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 6 },
  number: { fontSize: 16, lineHeight: 24, fontWeight: "700" },
});
