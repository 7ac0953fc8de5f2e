import type { FunctionComponent } from "react";
import { assertExists } from "@/core/utils/assertExists";
import { defineScreen, type ScreenContainer } from "@/ui-framework/containers/defineScreen";
import type { Layout } from "@/ui-framework/styles/Layout";
import type { ObservableVideoDetailScreen } from "@/video/detail/ObservableVideoDetailScreen";
import { type ClipGame, clipGameTable } from "../clipGameTable";
import type { ClipGameDelegate } from "./ClipGameDelegate";
import { ClipGameFactory } from "./ClipGameFactory";
import type { ClipGameName, ClipGameParams } from "./ClipGameParams";
import { ClipGameScreen } from "./ClipGameScreen";
import type { ClipGameTools } from "./ClipGameTools";
import { getClipEntries } from "./getClipEntries";
import type { ObservableClipGameScreen } from "./ObservableClipGameScreen";

export interface ClipPlayProps<Screen, Delegate> {
  screen: Screen;
  delegate: Delegate;
  layout: Layout;
}

interface ClipGameParts<Name, Screen, Delegate> {
  name: Name;
  Model: new (game: ClipGame, video: ObservableVideoDetailScreen) => Screen;
  Delegate: new (screen: Screen, params: ClipGameParams, tools: ClipGameTools) => Delegate;
  /** Below the clip, or beside it. */
  View: FunctionComponent<ClipPlayProps<Screen, Delegate>>;
  /** The keyboard takes its room from the picture, not from the line. */
  isTyped?: boolean;
}

/**
 * Makes the screen of a game that is played on the lines of a clip. Clip, look-up, progress and the end are the same
 * in all of them: a game brings its row in `clipGameTable`, and what the learner does with a line.
 */
export function defineClipGame<
  Name extends ClipGameName,
  Screen extends ObservableClipGameScreen,
  Delegate extends ClipGameDelegate<Screen>,
>({
  name,
  Model,
  Delegate,
  View,
  isTyped = false,
}: ClipGameParts<Name, Screen, Delegate>): ScreenContainer<Name> {
  const game = assertExists(
    clipGameTable.find((row) => row.screenName === name),
    `No clip game is called ${name}.`,
  );
  return defineScreen<Name, ClipGameFactory, Screen, Delegate>({
    name,
    kind: "night",
    factory: ClipGameFactory,
    model: ({ screenFactory }) => new Model(game, screenFactory.createVideo()),
    delegate: ({ screenFactory, passedProps, observableScreen }) =>
      new Delegate(observableScreen, passedProps, screenFactory.createTools(observableScreen)),
    view: ({ observableScreen, screenDelegate, passedProps, props }) => (
      <ClipGameScreen
        screen={observableScreen}
        delegate={screenDelegate}
        isTyped={isTyped}
        getEntries={() => getClipEntries(props.rootStore.setStore, passedProps) ?? {}}
      >
        <View screen={observableScreen} delegate={screenDelegate} layout={observableScreen.screenLayout} />
      </ClipGameScreen>
    ),
    onMount: ({ screenDelegate }) => screenDelegate.start(),
    onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
    onDisappear: ({ observableScreen }) => observableScreen.observableVideoDetailScreen.player.pause(),
    onBack: ({ screenDelegate }) => {
      // A play is not thrown away by one touch.
      if (!screenDelegate.tools.lookupDelegate.goBack()) screenDelegate.backToMain();
      return true;
    },
  });
}
