import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { getPageMargin } from "@/core/theme/measures";
import { Screen } from "../containers/Screen";
import { DefaultText } from "../controls/DefaultText";
import { PageScrollView } from "../lists/pageScrolling";
import type { ObservableScreen } from "../models/ObservableScreen";
import { usePalette } from "../styles/ThemeContext";

interface Props {
  testID: string;
  observableScreen: ObservableScreen;
  /** A drawing above the title, where there is room for it. */
  picture?: ReactNode;
  title?: string;
  description?: string;
  children: ReactNode;
}

/** Phones that lie on their side have none. */
const ROOM_FOR_PICTURE = 480;

/** The page of a form. It scrolls, so that the keyboard leaves room for the field and its button. */
export const FormPage = observer(function FormPage(props: Props) {
  const { observableScreen, picture, title, description, children } = props;
  const palette = usePalette();
  const { width, height } = observableScreen.screenLayout;
  return (
    <Screen
      testID={props.testID}
      observableScreen={observableScreen}
      style={{ backgroundColor: palette.page }}
    >
      <PageScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingHorizontal: getPageMargin(width) }]}
      >
        {picture && height >= ROOM_FOR_PICTURE ? <View style={styles.picture}>{picture}</View> : null}
        {title ? (
          <DefaultText role="heading" kind="title" style={[styles.centred, { color: palette.text }]}>
            {title}
          </DefaultText>
        ) : null}
        {description ? (
          <DefaultText style={[styles.centred, { color: palette.secondaryText }]}>{description}</DefaultText>
        ) : null}
        {children}
      </PageScrollView>
    </Screen>
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 16, paddingVertical: 16 },
  picture: { alignItems: "center" },
  centred: { textAlign: "center" },
});
