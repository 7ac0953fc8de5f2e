/*
 * Lays out the start of a game in two panels: what the game is and which word books it draws on,
 * then the buttons that begin it. Most parts hang on optional props, and a missing callback
 * removes its button, except that the word books then remain as plain text. Both play buttons go
 * through one throttle, while settings, help and closing answer every touch. On a wide screen the
 * panels stand side by side.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import type { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { columnWidths } from "@/core/theme/measures";
import type { IconPicture } from "@/core/theme/PictureSource";
import { GameStage } from "@/exercises/stage/GameStage";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import type { Layout } from "@/ui-framework/styles/Layout";
import { nameCategories } from "../texts/nameCategories";
import { GameSign } from "./GameSign";

interface Props {
  screenName?: ScreenName;
  screenLayout: Layout;
  name: string;
  description: string;
  /** The kind of training that the game is. */
  modeName?: string;
  /** That kind goes at the learner's pace. */
  isClassic?: boolean;
  icon: IconPicture["icon"];
  /** Of the buttons, where a game has its own. */
  ids?: { play?: string; play2?: string; help?: string };
  /** Undefined: all word books. */
  selectedCategoryNames?: readonly string[];
  /**
   * Without it the names of the word books are still shown, but cannot be touched.
   */
  selectCategory?(): void;
  back(): void;
  onFAQ?(): void;
  playNow(): void;
  /**
   * Falls back to the usual word for playing only when undefined; an empty text would stay empty.
   */
  txtPlayNow?: string;
  /** A second way to play. */
  playNow2?(): void;
  /**
   * Has an effect only together with `playNow2`, which decides whether the button is there.
   */
  txtPlayNow2?: string;
  /** Any other button, such as that of the game's settings. */
  onBtn2?(): void;
  /**
   * Shown only if `onBtn2` is given.
   */
  textBtn2?: string;
}

/**
 * In milliseconds, counted from the last touch that started a game.
 */
const THROTTLE = 1000;

/** What every game shows before it is played. */
export const GameStartScreen = observer(function GameStartScreen(props: Props) {
  const { screenLayout, icon, selectedCategoryNames, selectCategory } = props;
  // Shared by both play buttons, so a touch on one also blocks the other. It is a ref because each
  // render makes new handlers, which must still know the last start. Negative infinity lets the
  // first touch through, whatever the clock says.
  const lastPlay = useRef(Number.NEGATIVE_INFINITY);
  /** A burst of touches starts one game. */
  const throttle = (play: () => void) => () => {
    const now = Date.now();
    // A dropped touch leaves `lastPlay` as it is, so steady tapping cannot block the button for
    // good. With touches at 0, 600 and 1200 ms, the first starts a game, the second is dropped,
    // and the third passes, since 1200 - 0 is not below 1000.
    if (now - lastPlay.current < THROTTLE) return;
    // Noted before `play` runs, so that the time is already set if `play` throws or leads to
    // another touch.
    lastPlay.current = now;
    play();
  };
  // A square screen counts as upright and keeps the panels one below the other.
  const isLying = screenLayout.width > screenLayout.height;
  // Named once for both forms below, the button and the plain label.
  const wordBooks = nameCategories(selectedCategoryNames);
  // The sign takes 18% of the height, but at most 144: on a screen 700 high it is 126 wide, and
  // from 800 on it stays at 144.
  return (
    <GameStage
      layout={screenLayout}
      screenName={props.screenName}
      top={
        <>
          <StageButton testID="BACK_BTN" icon="x" label={strings.Close} onPress={props.back} />
          <View style={styles.fill} />
          {props.onFAQ ? (
            <StageButton
              testID={props.ids?.help ?? "HELP_BTN"}
              icon="help-circle"
              label={gameViewStrings.help}
              onPress={props.onFAQ}
            />
          ) : null}
        </>
      }
    >
      <ScrollView
        testID="start_Screen"
        contentContainerStyle={[styles.content, isLying ? styles.lying : undefined]}
        showsVerticalScrollIndicator={false}
      >
        <View style={styles.panel}>
          <View style={styles.picture}>
            <GameSign isOnStage icon={icon} size={Math.min(screenLayout.height * 0.18, 144)} />
          </View>
          {props.modeName ? (
            <View style={styles.mode}>
              <Feather name={props.isClassic ? "layers" : "target"} size={16} color={stage.accent} />
              <DefaultText kind="label" style={styles.modeName}>
                {props.modeName}
              </DefaultText>
            </View>
          ) : null}
          <DefaultText kind="display" role="heading" style={styles.title}>
            {props.name}
          </DefaultText>
          <DefaultText style={styles.description}>{props.description}</DefaultText>
          {selectCategory ? (
            <Button
              testID="SELECT_CATEGORY_BTN"
              kind="tinted"
              icon="bookmark"
              text={wordBooks}
              numberOfLines={2}
              style={styles.book}
              onPress={selectCategory}
            />
          ) : (
            <DefaultText kind="label" numberOfLines={2} style={styles.description}>
              {wordBooks}
            </DefaultText>
          )}
        </View>
        <View style={styles.panel}>
          <Button
            testID={props.ids?.play ?? "START_BTN"}
            size={ButtonSize.X_LARGE}
            text={props.txtPlayNow ?? strings.Play}
            onPress={throttle(props.playNow)}
          />
          {props.playNow2 ? (
            <Button
              testID={props.ids?.play2}
              kind="outline"
              size={ButtonSize.LARGE}
              text={props.txtPlayNow2}
              onPress={throttle(props.playNow2)}
            />
          ) : null}
          {props.onBtn2 ? (
            <Button
              testID="SETTINGS_BTN"
              kind="text"
              size={ButtonSize.LARGE}
              text={props.textBtn2}
              onPress={props.onBtn2}
            />
          ) : null}
        </View>
      </ScrollView>
    </GameStage>
  );
});

/**
 * `flexGrow` lets the content fill the height, so that short content stands in the middle while
 * longer content scrolls. `lying` comes after `content` in the style list and only changes the
 * direction and alignment.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, justifyContent: "center", gap: 24, paddingVertical: 8 },
  lying: { flexDirection: "row", alignItems: "center" },
  picture: { alignItems: "center", marginBottom: 12 },
  panel: { flexShrink: 1, width: "100%", maxWidth: columnWidths.form, alignSelf: "center", gap: 12 },
  mode: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 6 },
  modeName: { flexShrink: 1, color: stage.accent },
  title: { color: stage.text, textAlign: "center" },
  description: { color: stage.secondaryText, textAlign: "center" },
  book: { alignSelf: "center", maxWidth: "100%" },
});
