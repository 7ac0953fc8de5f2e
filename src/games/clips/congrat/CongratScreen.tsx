/*
 * Shows the end view outside a game, with the clip's progress from the root store. As no play is
 * passed, it begins with the silent cup, and its main button turns to the list of games.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { stage } from "@/exercises/stage/stage";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import type { ClipEntries } from "@/video/progress/GameEntry";
import { CongratProgressScreen } from "./CongratProgressScreen";
import { CongratScreenDelegate, ObservableCongratScreen } from "./CongratScreenDelegate";

/** The games of the clip that was played last, on a screen of their own. */
export const CongratScreenContainer = defineScreen({
  name: ScreenName.CONGRAT_PROGRESS_SCREEN,
  kind: "night",
  model: () => new ObservableCongratScreen(true),
  // No startGame is given, so leaving merely dismisses the screen.
  delegate: (screen) => new CongratScreenDelegate(screen, screen.observableScreen),
  // Without stored progress an empty object keeps the view's entries defined.
  view: ({ observableScreen, screenDelegate, rootStore }) => (
    <Screen observableScreen={observableScreen} style={{ backgroundColor: stage.ground }}>
      <CongratProgressScreen
        layout={observableScreen.screenLayout}
        observableScreen={observableScreen}
        screenDelegate={screenDelegate}
        entries={(rootStore.setStore.videoGameProgress?.progress ?? {}) as ClipEntries}
      />
    </Screen>
  ),
});
