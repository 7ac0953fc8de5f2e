import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { columnWidths } from "@/core/theme/measures";
import type { OpenScreen } from "../containers/OpenScreen";
import { Screen } from "../containers/Screen";
import type { ObservableScreen } from "../models/ObservableScreen";
import { GalleryControls } from "./GalleryControls";
import { GalleryLightBoxes } from "./GalleryLightBoxes";
import { GalleryRows } from "./GalleryRows";
import { GalleryTopBars } from "./GalleryTopBars";

/** All shared views at once, in the theme and size of the window. */
export const GalleryScreen = observer(function GalleryScreen(
  props: OpenScreen<object, ObservableScreen, undefined>,
) {
  const { observableScreen } = props;
  const { screenLayout } = observableScreen;
  return (
    <Screen observableScreen={observableScreen}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.column}>
          <GalleryControls screenLayout={screenLayout} />
          <GalleryTopBars />
        </View>
        <View style={styles.column}>
          <GalleryLightBoxes {...props} />
          <GalleryRows />
        </View>
      </ScrollView>
    </Screen>
  );
});

const styles = StyleSheet.create({
  content: { flexDirection: "row", flexWrap: "wrap", gap: 24, paddingVertical: 18 },
  column: { flexGrow: 1, flexBasis: 360, maxWidth: columnWidths.reading, minWidth: 0, gap: 16 },
});
