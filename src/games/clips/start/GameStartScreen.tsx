/*
 * Presents one clip game before it is played: its sign, name, description and numbered steps, and
 * the buttons to start it or go back. The game comes from the table of clip games, the learner's
 * progress from the stored entries of the clip. Together they decide whether the main button
 * starts or goes on, and whether starting again is offered. The delegate does the opening and
 * closing.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { columnWidths } from "@/core/theme/measures";
import { GameStage } from "@/exercises/stage/GameStage";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { GameSign } from "../../framework/views/GameSign";
import { clipGameTable } from "../clipGameTable";
import { clipStrings } from "../clipStrings";
import { getClipEntries } from "../frame/getClipEntries";
import { GameStartScreenDelegate, ObservableGameStartScreen } from "./GameStartScreenDelegate";

/** What a clip game is about, before it is played. */
export const GameStartScreenContainer = defineScreen({
  name: ScreenName.GAME_START_SCREEN,
  kind: "night",
  // The model gets just the type of game. The clip stays in the passed props and is read from
  // there.
  model: ({ passedProps }) => new ObservableGameStartScreen(passedProps.gameType),
  delegate: (screen) => new GameStartScreenDelegate(screen),
  view: ({ observableScreen, screenDelegate, passedProps, rootStore }) => {
    const { screenLayout: layout, gameType } = observableScreen;
    const game = clipGameTable.find(({ type }) => type === gameType);
    // A type that is missing from the table leaves the screen empty, as there would be no name or
    // steps to show.
    if (!game) return null;
    // The props are the clip with the game type added, so they can serve as the key to its
    // entries. A game that was not played yet has no entry, and counts as not started, with 0 per
    // cent.
    const {
      isStart,
      isFinish,
      percent = 0,
    } = getClipEntries(rootStore.setStore, passedProps)?.[gameType] ?? {};
    // The stored share runs from 0 to 1. Two lines of three, 0.667, are shown as 67.
    const share = Math.round(percent * 100);
    // Progress that rounds to 0, such as 0.004, is treated as a fresh start, so the button doesn't
    // offer to go on at 0 per cent. Games marked as whole don't offer to go on either, however far
    // the learner came.
    const isUnderWay = isStart && !isFinish && share > 0 && !game.isWhole;
    // On a wide screen the sign stands beside the text, otherwise above it. A square one counts as
    // upright. The sign takes 0.3 of the height up to 144: at a height of 400 it is 120, and from
    // 480 on it stays at 144.
    const isLying = layout.width > layout.height;
    return (
      <Screen
        testID="GAME_START_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: stage.ground }}
      >
        <GameStage
          topBarID="GAME_START_SCREEN_TOP_BAR"
          layout={layout}
          top={
            <StageButton testID="BACK_BTN" icon="x" label={strings.Close} onPress={screenDelegate.close} />
          }
        >
          <ScrollView contentContainerStyle={[styles.content, isLying ? styles.lying : undefined]}>
            <View style={styles.picture}>
              <GameSign isOnStage icon={game.icon} size={Math.min(layout.height * 0.3, 144)} />
            </View>
            <View style={styles.panel}>
              <DefaultText kind="display" role="heading" style={styles.title}>
                {game.getName()}
              </DefaultText>
              <DefaultText style={styles.description}>{game.getDescription()}</DefaultText>
              <View style={styles.steps}>
                {game.getSteps().map((step, index) => (
                  <View key={step} style={styles.step}>
                    <View style={styles.disc}>
                      <DefaultText kind="label" style={styles.number}>
                        {index + 1}
                      </DefaultText>
                    </View>
                    <DefaultText style={styles.stepText}>{step}</DefaultText>
                  </View>
                ))}
              </View>
              <Button
                testID="STAT_PLAYING_GAME"
                size={ButtonSize.X_LARGE}
                text={isUnderWay ? formatString(clipStrings.goOnAt, share) : clipStrings.start}
                onPress={() => screenDelegate.startPlaying()}
              />
              {isUnderWay ? (
                <Button
                  testID="RESTART_GAME_BTN"
                  kind="outline"
                  size={ButtonSize.LARGE}
                  text={clipStrings.startAgain}
                  onPress={() => screenDelegate.startPlaying(gameType, true)}
                />
              ) : null}
              <Button
                testID="CHANGE_GAME_BTN"
                kind="text"
                size={ButtonSize.LARGE}
                text={clipStrings.otherGame}
                onPress={screenDelegate.close}
              />
            </View>
          </ScrollView>
        </GameStage>
      </Screen>
    );
  },
});

/**
 * The content grows to fill the scroll view, so a short page sits in the middle and a long one
 * scrolls. The panel takes the full width up to that of a form. The radius of a disc is half its
 * side, 16 of 32, which makes it round.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: "center", gap: 24, paddingVertical: 8 },
  lying: { flexDirection: "row", alignItems: "center" },
  picture: { flexShrink: 1, alignItems: "center", paddingHorizontal: 24 },
  panel: { flexShrink: 1, width: "100%", maxWidth: columnWidths.form, alignSelf: "center", gap: 12 },
  title: { color: stage.text, textAlign: "center" },
  description: { color: stage.secondaryText, textAlign: "center" },
  steps: { gap: 12, paddingVertical: 12 },
  step: { flexDirection: "row", alignItems: "center", gap: 12 },
  disc: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: stage.control,
  },
  number: { color: stage.text },
  stepText: { flex: 1, color: stage.text },
});
