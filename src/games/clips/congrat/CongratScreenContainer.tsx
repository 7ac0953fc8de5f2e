/*
 * Puts the end view of the clip games on the stage's ground and feeds it the progress held in the
 * root store. It passes no play, so there are no gained points to show and no single game to go
 * back to.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { gameScreenStyles } from "@/exercises/play/gameScreenStyles";
import { stage } from "@/exercises/stage/stage";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import type { ClipEntries } from "@/video/progress/GameEntry";
import { CongratProgressScreen } from "./CongratProgressScreen";
import { CongratScreenDelegate } from "./CongratScreenDelegate";
import { ObservableCongratScreen } from "./ObservableCongratScreen";

/** The games of the clip that was played last, on a screen of their own. */
export const CongratScreenContainer = defineScreen({
  name: ScreenName.CONGRAT_PROGRESS_SCREEN,
  styles: gameScreenStyles.screen,
  model: ({ componentId }) => new ObservableCongratScreen(componentId, true),
  delegate: ({ props, navigatorDelegate, observableScreen }) =>
    new CongratScreenDelegate(observableScreen, navigatorDelegate, props.rootStore.learningInfoStore),
  // The entries fall back to an empty object when no progress is stored, so the list gets an
  // object in either case. The cast checks nothing at run time: the stored keys have to fit
  // ClipEntries.
  view: ({ props, observableScreen, screenDelegate }) => (
    <Screen observableScreen={observableScreen} style={{ backgroundColor: stage.ground }}>
      <CongratProgressScreen
        layout={observableScreen.screenLayout}
        observableScreen={observableScreen}
        screenDelegate={screenDelegate}
        entries={(props.rootStore.setStore.videoGameProgress?.progress ?? {}) as ClipEntries}
      />
    </Screen>
  ),
});
