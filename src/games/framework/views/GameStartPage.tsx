/*
 * Sets the start panel of a game into a `Screen` and feeds it from two sides: layout, name and
 * word books come from the observable screen, and the ways out from its delegate. Everything else
 * passes through from the caller.
 */
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { stage } from "@/exercises/stage/stage";
import { Screen } from "@/ui-framework/containers/Screen";
import { GameStartScreen } from "./GameStartScreen";

type StartProps = ComponentProps<typeof GameStartScreen>;

/**
 * Leaves out what the page fills in itself, so that a caller cannot give a second layout or way
 * back.
 */
interface Props
  extends Omit<StartProps, "screenLayout" | "selectedCategoryNames" | "selectCategory" | "back"> {
  observableScreen: ComponentProps<typeof Screen>["observableScreen"] &
    Pick<StartProps, "selectedCategoryNames">;
  screenDelegate: Pick<StartProps, "selectCategory" | "back">;
}

/** The whole screen of a game whose start is a screen of its own. */
export const GameStartPage = observer(function GameStartPage({
  observableScreen,
  screenDelegate,
  ...game
}: Props) {
  // The spread stands first, so the screen's own name wins over a `screenName` among the passed
  // props.
  return (
    <Screen
      testID={observableScreen.screenName}
      observableScreen={observableScreen}
      useSafeAreaView
      style={{ backgroundColor: stage.ground }}
    >
      <GameStartScreen
        {...game}
        screenName={observableScreen.screenName}
        screenLayout={observableScreen.screenLayout}
        selectedCategoryNames={observableScreen.selectedCategoryNames}
        selectCategory={screenDelegate.selectCategory}
        back={screenDelegate.back}
      />
    </Screen>
  );
});
