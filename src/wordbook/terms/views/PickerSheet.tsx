import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import type { LightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { SheetFrame } from "@/ui-framework/dialogs/frame/SheetFrame";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { Layout } from "@/ui-framework/styles/Layout";
import { VocabularyFormIds } from "../form/VocabularyFormIds";

interface Props extends LightBoxViewProps {
  testID: string;
  listTestID: string;
  title: string;
  children(theme: Theme, screenLayout: Layout): ReactNode;
}

/** A sheet over the form of a term from which several things can be taken before it is closed. */
export function PickerSheet({ testID, listTestID, title, children, ...lightBox }: Props) {
  return (
    <SheetFrame {...lightBox} testID={testID} label={title}>
      {(theme, screenLayout) => (
        <>
          <View style={styles.header}>
            <DefaultText role="heading" kind="heading" style={{ flex: 1, color: getPalette(theme).text }}>
              {title}
            </DefaultText>
            <Button
              testID={VocabularyFormIds.CLOSE_PICKER_BTN}
              theme={theme}
              kind="text"
              text={strings.Done}
              onPress={() => lightBox.navigatorDelegate.dismissLightBox()}
            />
          </View>
          <ScrollView testID={listTestID} style={{ maxHeight: screenLayout.height * 0.7 }}>
            {children(theme, screenLayout)}
          </ScrollView>
        </>
      )}
    </SheetFrame>
  );
}

const styles = StyleSheet.create({ header: { flexDirection: "row", alignItems: "center", marginRight: -8 } });
