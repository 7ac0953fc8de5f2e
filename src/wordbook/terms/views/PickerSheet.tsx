/*
 * Gives the pickers a common frame: a heading with a button to close, and a scrolling list of
 * whatever children are passed. The light box props are used here for the layout and for closing,
 * and are handed on whole to the frame.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import type { LightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { SheetFrame } from "@/ui-framework/dialogs/frame/SheetFrame";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props extends LightBoxViewProps {
  testID: string;
  listTestID: string;
  /**
   * Serves both as the visible heading and as the label of the frame.
   */
  title: string;
  children: ReactNode;
}

/** A sheet over the form of a term from which several things can be taken before it is closed. */
export function PickerSheet({ testID, listTestID, title, children, ...lightBox }: Props) {
  const { text } = usePalette();
  // Limits the list to 70 percent of the screen's height, which is 560 of 800; a shorter list
  // takes just the room it needs, and the header stays in place while a longer one scrolls.
  const { screenLayout } = lightBox.observableScreen;
  return (
    <SheetFrame {...lightBox} testID={testID} label={title}>
      <View style={styles.header}>
        <DefaultText role="heading" kind="heading" style={{ flex: 1, color: text }}>
          {title}
        </DefaultText>
        <Button
          testID="CLOSE_PICKER_BTN"
          kind="text"
          text={strings.Done}
          onPress={() => lightBox.navigatorDelegate.dismissLightBox()}
        />
      </View>
      <ScrollView testID={listTestID} style={{ maxHeight: screenLayout.height * 0.7 }}>
        {children}
      </ScrollView>
    </SheetFrame>
  );
}

const styles = StyleSheet.create({ header: { flexDirection: "row", alignItems: "center", marginRight: -8 } });
