import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { corners, elevation } from "@/core/theme/measures";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { MenuFrame } from "@/ui-framework/dialogs/frame/MenuFrame";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { ClipboardExplainPopup } from "./ClipboardExplainPopup";

/** Explains the reader over the first text that is read on a device. */
export const LightBoxClipboardReaderExplainContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_READER_EXPLANATION_SCREEN,
  view: (screen) => {
    const { surface } = usePalette();
    return (
      <MenuFrame {...screen} boxContainer={styles.ground}>
        {({ close }) => (
          <View
            testID="READER_EXPLANATION"
            role="dialog"
            aria-modal
            style={[styles.card, { backgroundColor: surface }]}
          >
            <ScrollView style={styles.explanation}>
              <ClipboardExplainPopup />
            </ScrollView>
            <Button testID="GOT_IT_BTN" size={ButtonSize.LARGE} text={strings.gotIt} onPress={close} />
            <View style={styles.close}>
              <IconButton testID="CLOSE_EXPLANATION_BTN" icon="x" label={strings.Close} onPress={close} />
            </View>
          </View>
        )}
      </MenuFrame>
    );
  },
});

const styles = StyleSheet.create({
  ground: { paddingVertical: 16 },
  explanation: { flexGrow: 0 },
  close: { position: "absolute", top: 8, right: 8 },
  card: { flexShrink: 1, gap: 24, borderRadius: corners.card, padding: 24, ...elevation.floating },
});
