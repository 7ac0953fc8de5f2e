/*
 * Draws one link screen in a real Container and follows the text from the field to the navigation
 * call. The navigation itself is replaced by a spy, so the test judges which video id would be
 * opened.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { Navigation } from "@/platform/navigation";
import { Container } from "@/ui-framework/containers/Container";
import type { ScreenProps } from "@/ui-framework/containers/ScreenProps";
import { ObservableLightBox } from "@/ui-framework/models/ObservableLightBox";
import { ObservableScreenRegistry } from "@/ui-framework/models/ObservableScreenRegistry";
import { VideoRecentlyScreenContainer } from "./LinkScreen";

// Icons become a plain named element, so no icon font has to load. Jest lifts this call above the
// imports, which is why it works from down here.
jest.mock("@expo/vector-icons/Feather", () => "Feather");

test("the screen of links opens the preset video, and then the one whose link is typed", async () => {
  const push = jest.spyOn(Navigation, "push").mockReturnValue({ id: "v", shown: Promise.resolve() });
  // Just enough of the props for this screen to draw, hence the cast further down.
  const props = {
    componentId: "c",
    screenType: "screen",
    passedProps: {},
    rootStore: { themeStore: { theme: Theme.LIGHT } },
    eventBusFactory: { createBus: () => ({ unsubscribeAll() {} }) },
    observableLightBox: new ObservableLightBox(),
    observableScreenRegistry: new ObservableScreenRegistry(),
  };
  await render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <Container
        {...(props as unknown as ScreenProps)}
        definition={VideoRecentlyScreenContainer.definition}
      />
    </SafeAreaInsetsContext>,
  );

  // Looks at the last call only, so the second use is not satisfied by the push of the first.
  const expectOpened = async (videoId: string) => {
    await fireEvent.press(screen.getByTestId("SUBMIT_BTN"));
    expect(push).toHaveBeenLastCalledWith(
      "c",
      expect.objectContaining({
        name: ScreenName.VIDEO_DETAIL_SCREEN,
        passProps: expect.objectContaining({ passedProps: { videoId } }),
      }),
    );
  };
  // Nothing has been typed yet, so the delegate still holds its preset.
  await expectOpened("yBtMwyQFXwA");
  await fireEvent.changeText(
    screen.getByTestId("VOCABULARY_TEXT_PHONETIC"),
    "https://www.youtube.com/watch?v=abcdefghijk&t=3",
  );
  // The id is the eleven characters after v=, and the &t=3 behind them is left off.
  await expectOpened("abcdefghijk");
});
