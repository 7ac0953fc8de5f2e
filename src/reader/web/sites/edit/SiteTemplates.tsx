/*
 * Lays out the entries of siteTemplates as a wrapping grid of pictures and hands the alias of the
 * pressed one to onChoose; it keeps no choice itself.
 */
import { ScrollView, StyleSheet } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { siteTemplates } from "@/core/theme/getSitePicture";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { webReaderStrings } from "../../webReaderStrings";

/** The app's own pictures, to choose one from. */
export function SiteTemplates({ onChoose }: { onChoose(alias: string): void }) {
  // The spread makes an array of the pairs, since map needs one. The index place starts at 0, so
  // the label of the first picture says 1, while the alias serves as key and test ID.
  return (
    <ScrollView contentContainerStyle={styles.grid}>
      {[...siteTemplates].map(([alias, picture], place) => (
        <Touchable
          key={alias}
          testID={`SITE_TEMPLATE_${alias}`}
          aria-label={formatString(webReaderStrings.template, place + 1)}
          shrinks
          onPress={() => onChoose(alias)}
        >
          <Picture source={picture} width={64} fit="cover" style={styles.picture} />
        </Touchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 8 },
  picture: { borderRadius: corners.cover },
});
