/*
 * Lays out the board that the game and its tutorial share: a top row with buttons and score, a
 * scrolling text area, and the atom in a layer over the whole screen. The screen layout decides
 * whether the text stands above the atom or beside it, and where the action button goes. In the
 * atom's layer the order of drawing counts: rings, arcs, letters, then the nucleus, so letters
 * come out from under it. Rings, arcs and nucleus take no touches, so drags reach the letters and,
 * elsewhere, the text below.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { config } from "@/core/config/config";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { columnWidths } from "@/core/theme/measures";
import { stage } from "@/exercises/stage/stage";
import { Screen } from "@/ui-framework/containers/Screen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { Layout } from "@/ui-framework/styles/Layout";
import type { AtomBoardDelegate } from "../board/AtomBoardDelegate";
import type { Arc, ObservableAtomPlayScreen, ObservableShell } from "../board/ObservableAtomPlayScreen";
import { AtomOrigin } from "./AtomOrigin";
import { AtomParticle } from "./AtomParticle";

const { bottomOffset, outerShellDiameter, particleSize } = config.atom;
const LINE = getPalette(Theme.DARK).tint;
/**
 * Height of the top row. getRoom subtracts it as well, so the row and the calculation stay in
 * step.
 */
const TOP = 56;
/**
 * Leaves room for half a letter beyond the outer shell on either side.
 */
const ATOM = outerShellDiameter + particleSize;
/** Enough for some lines and a button. */
const ROOMY = 230;

/**
 * The ring is placed by its centre: half the diameter is taken off to get the corner, and half the
 * diameter as radius makes the square a circle. Without a highlight colour it takes the theme's
 * tint.
 */
const AtomShell = observer(function AtomShell({ shell }: { shell: ObservableShell }) {
  const { diameter, highlightColor, position } = shell;
  return (
    <View
      pointerEvents="none"
      style={[
        styles.circle,
        {
          left: position.x - diameter / 2,
          top: position.y - diameter / 2,
          width: diameter,
          height: diameter,
          borderRadius: diameter / 2,
          borderColor: highlightColor ?? LINE,
        },
      ]}
    />
  );
});

interface BoardProps {
  board: ObservableAtomPlayScreen;
  delegate: AtomBoardDelegate;
}

/** All letters. They come out of the nucleus. */
const AtomParticles = observer(function AtomParticles({ board, delegate }: BoardProps) {
  const { x, y } = board.origin.position;
  // A letter is positioned by its top left corner, the nucleus by its centre. Taking off half a
  // letter makes both centres meet. AtomParticle uses this value for its first render alone.
  const start = { x: x - particleSize / 2, y: y - particleSize / 2 };
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      {board.particles.map((particle) => (
        <AtomParticle key={particle.id} particle={particle} start={start} delegate={delegate} />
      ))}
    </View>
  );
});

/** The smaller arc between two letters, clockwise. */
const toPath = ({ fromPosition: from, toPosition: to, radius }: Arc): string =>
  ["M", from.x, from.y, "A", radius, radius, 0, 0, 1, to.x, to.y].join(" ");

/**
 * Gives the drawing the size of the screen layout, so that the arcs' coordinates fit without
 * scaling. The path serves as key, so no two arcs may share both ends and the radius.
 */
const AtomArcs = observer(function AtomArcs({ board }: Pick<BoardProps, "board">) {
  const { arcs, screenLayout } = board;
  const { width, height } = screenLayout;
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <Svg width={width} height={height}>
        {arcs.map(toPath).map((path) => (
          <Path key={path} d={path} fill="none" stroke={config.atom.primaryColor} strokeWidth={3} />
        ))}
      </Svg>
    </View>
  );
});

interface Props extends BoardProps {
  /** Leaves or pauses the game. */
  button: ReactNode;
  /** A button that belongs to the text. It stands below it, or in the top row where room is short. */
  action?: ReactNode;
  /** Above the atom, or beside it where the screen is low. */
  children: ReactNode;
}

/** Where the text has room. */
function getRoom({ width, height }: Layout) {
  // What remains between the top row and the atom. Were bottomOffset 40 and ATOM 360, a height of
  // 800 would leave 800 - 40 - 360 - 56 = 344.
  const above = height - bottomOffset - ATOM - TOP;
  // Below 140 the text moves beside the atom and gets a width limit instead of a height: with a
  // width of 900 and an ATOM of 360 that is 270, the free strip on one side. At exactly 140 it
  // still stands above.
  return above < 140 ? { maxWidth: (width - ATOM) / 2 } : { height: above };
}

/** The atom at the foot of the screen, with the score above it. */
export const AtomStage = observer(function AtomStage({ board, delegate, button, action, children }: Props) {
  const { screenName, screenLayout, shells, origin, gameStats } = board;
  // Holds either a height or a maxWidth, never both, and goes into the ScrollView's style as it
  // is.
  const room = getRoom(screenLayout);
  // Without a height the text stands beside the atom, which counts as 0 and so as not roomy. A
  // height of 344 puts the action below the text, and one of 184 leaves the text above the atom
  // but moves the action to the top row. The two conditions in the view are opposites, so the
  // action appears once.
  const isRoomy = (room.height ?? 0) >= ROOMY;
  return (
    <Screen testID={screenName} observableScreen={board} useSafeAreaView style={styles.screen}>
      <View style={styles.top}>
        <View style={styles.buttons}>
          {button}
          {isRoomy ? null : action}
        </View>
        <DefaultText testID="SCORE" kind="listTitle" style={styles.score}>
          {`${strings.SCORE} ${gameStats.score}`}
        </DefaultText>
      </View>
      <ScrollView style={[styles.room, room]} contentContainerStyle={styles.text}>
        {children}
        {isRoomy ? action : null}
      </ScrollView>
      {/* Measured from the corner of the screen, whatever its safe area. */}
      <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        {shells.map((shell) => (
          <AtomShell key={shell.shellType} shell={shell} />
        ))}
        <AtomArcs board={board} />
        <AtomParticles board={board} delegate={delegate} />
        <AtomOrigin origin={origin} gameStats={gameStats} />
      </View>
    </Screen>
  );
});

/**
 * The text container grows to fill the room, which centres short text vertically, while longer
 * text scrolls. The room itself must not grow, or it would exceed the height worked out for it.
 */
const styles = StyleSheet.create({
  circle: { position: "absolute", borderWidth: 2 },
  screen: { backgroundColor: stage.ground },
  top: {
    height: TOP,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingLeft: 8,
    paddingRight: 16,
  },
  buttons: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: 8 },
  score: { color: stage.text },
  room: { flexGrow: 0 },
  text: {
    flexGrow: 1,
    justifyContent: "center",
    alignSelf: "center",
    width: "100%",
    maxWidth: columnWidths.reading,
    gap: 16,
    paddingHorizontal: 16,
    paddingBottom: 16,
  },
});
