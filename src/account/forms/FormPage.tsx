/*
 * Lays out a form: an optional picture, title and description above the fields, in a page that
 * scrolls and makes room for the keyboard. iOS adjusts the scroll view's insets, while Android
 * gets padding from KeyboardAvoidingView, which needs to know how far down the window the page
 * begins. That distance is measured after each layout and kept in state. Taps on a button work
 * while the keyboard is open, without a first tap to close it.
 */
import { observer } from "mobx-react-lite";
import { type ComponentRef, type ReactNode, useRef, useState } from "react";
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from "react-native";
import { Platform } from "@/core/config/Platform";
import type { Theme } from "@/core/enums/Theme";
import { getPageMargin } from "@/core/theme/measures";
import { Screen } from "@/ui-framework/containers/Screen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import type { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { getPalette } from "@/ui-framework/styles/getPalette";

/**
 * An absent or empty title or description renders nothing, so no gap is left for it.
 */
interface Props {
  testID: string;
  theme: Theme;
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
  const { theme, observableScreen, picture, title, description, children } = props;
  const palette = getPalette(theme);
  // The width sets the side margins, and the height decides about the picture: 480 still shows it,
  // 479 does not.
  const { width, height } = observableScreen.screenLayout;
  // Points to the plain outer view, whose place in the window does not change when the inner one
  // is padded.
  const frame = useRef<ComponentRef<typeof View>>(null);
  // Example: the page begins at 80 and is 720 high, so it ends at 800, and the keyboard starts at
  // 500. The padding must be 300. With an offset of 0 it would be 720 - 500 = 220, and the lowest
  // 80 would stay covered. It is 0 until the first layout has been measured.
  const [top, setTop] = useState(0);
  return (
    <Screen
      testID={props.testID}
      observableScreen={observableScreen}
      style={{ backgroundColor: palette.page }}
    >
      <View
        ref={frame}
        style={styles.fill}
        onLayout={() => frame.current?.measureInWindow((_x, y) => setTop(y || 0))}
      >
        <KeyboardAvoidingView
          // iOS scrolls to the field by itself.
          enabled={Platform.isAndroid}
          behavior="padding"
          keyboardVerticalOffset={top}
          style={styles.fill}
        >
          <ScrollView
            automaticallyAdjustKeyboardInsets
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
              <DefaultText style={[styles.centred, { color: palette.secondaryText }]}>
                {description}
              </DefaultText>
            ) : null}
            {children}
          </ScrollView>
        </KeyboardAvoidingView>
      </View>
    </Screen>
  );
});

/**
 * The content grows to fill the page when it is short, and scrolls when it is longer.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, gap: 16, paddingVertical: 16 },
  picture: { alignItems: "center" },
  centred: { textAlign: "center" },
});
