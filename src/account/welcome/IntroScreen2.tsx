/*
 * Draws a page with a bar on top, two cards that explain the app, and two ways onward at the foot.
 * It keeps no state: the size comes from the parent's layout, and each press goes straight to a
 * callback from the props. The layout decides whether the cards stand below or beside each other.
 * Only the cards scroll, so both ways onward stay in view on a short screen.
 */
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { columnWidths } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import type { Layout } from "@/ui-framework/styles/Layout";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { ScreenBar } from "@/ui-framework/top-bar/ScreenBar";
import { SignFooter } from "../forms/SignFooter";
import { welcomeStrings } from "./welcomeStrings";

interface Props {
  screenLayout: Layout;
  onPressPrev(): void;
  onPressStart(): void;
  onPressLogin(): void;
}

/** How learning with the app goes, for whoever wants to know before they start. */
export const IntroScreen2 = observer(function IntroScreen2({
  screenLayout: { width, height },
  ...props
}: Props) {
  const { text } = usePalette();
  // A square layout counts as narrow and stacks the cards.
  const isWide = width > height;
  // Built at each render, so the texts are read anew. The constant assertion keeps the directions
  // as literal types, which the style needs. The descriptions also serve as keys and so must
  // differ from each other.
  const rows = [
    { description: strings.intro2Desc1, picture: Images.INTRO_2_1, flexDirection: "row" },
    { description: strings.intro2Desc2, picture: Images.INTRO_2_2, flexDirection: "row-reverse" },
  ] as const;
  // Side by side, the cards share the width equally through flex; stacked, they go without it and
  // keep their natural height. Pictures shrink on very narrow screens: a width of 359 gives 80,
  // and 360 gives 112.
  return (
    <View testID="INTRO_PAGE" style={styles.page}>
      <ScreenBar
        title={welcomeStrings.howItWorks}
        left={<BackButton testID="BACK_BTN" onPress={props.onPressPrev} />}
      />
      <ScrollView contentContainerStyle={styles.centre} alwaysBounceVertical={false}>
        <View style={[styles.column, isWide ? styles.wide : undefined]}>
          {rows.map(({ description, picture, flexDirection }) => (
            <Card key={description} style={[styles.row, { flexDirection, flex: isWide ? 1 : undefined }]}>
              <DefaultText kind="listTitle" style={[styles.description, { color: text }]}>
                {description}
              </DefaultText>
              <Picture source={picture} width={width < 360 ? 80 : 112} />
            </Card>
          ))}
        </View>
      </ScrollView>
      <View style={[styles.column, styles.foot]}>
        <Button
          testID="START_BTN"
          size={ButtonSize.X_LARGE}
          text={strings.coolLetGetStarted}
          onPress={props.onPressStart}
        />
        <SignFooter
          testID="LOGIN_BTN"
          text={strings.btn_txt_have_an_user}
          textBtn={strings.login}
          onClick={props.onPressLogin}
        />
      </View>
      <TouchRest />
    </View>
  );
});

/**
 * The centred content grows to fill the scroll view, so short content sits in the middle while
 * longer content can still scroll. The wide style has to come after the column style in the list,
 * as it replaces the column's maximum width.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  centre: { flexGrow: 1, justifyContent: "center", paddingVertical: 8 },
  column: { alignSelf: "center", width: "100%", maxWidth: columnWidths.form, gap: 16, paddingHorizontal: 24 },
  wide: { flexDirection: "row", maxWidth: columnWidths.wide },
  row: { alignItems: "center", gap: 16 },
  description: { flex: 1 },
  foot: { paddingTop: 8, paddingBottom: 24 },
});
