/*
 * Shows the three look-up modes as a menu, with the present one selected. The model's two flags
 * decide which that is, and the choice is carried out by the look-up delegate, which changes those
 * flags.
 */
import { strings } from "@/core/strings/strings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { PageLookupDelegate } from "../lookup/PageLookupDelegate";
import type { ObservableReaderSearchScreen } from "../ObservableReaderSearchScreen";
import { webReaderStrings } from "../webReaderStrings";

/** Asks what a touch on the page does. */
export class ReaderMenuDelegate {
  constructor(
    private readonly screen: OpenScreen<object, ObservableReaderSearchScreen>,
    private readonly lookupDelegate: Pick<
      PageLookupDelegate,
      "clickDisable" | "dontLookUpLink" | "clickEnable"
    >,
  ) {}

  readonly lookup = (): void => {
    const { navigatorDelegate, observableScreen } = this.screen;
    const { disable, lookupLink } = observableScreen;
    // Exactly one mode is on, because disable is asked first: with disable and lookupLink both
    // true, only LOOKUP_OFF is selected.
    const modes = [
      {
        testID: "LOOKUP_OFF",
        text: strings.disableLookup,
        isOn: disable,
        onPress: this.lookupDelegate.clickDisable,
      },
      {
        testID: "LOOKUP_TEXT",
        text: strings.enableLookupText,
        isOn: !disable && !lookupLink,
        onPress: this.lookupDelegate.dontLookUpLink,
      },
      {
        testID: "LOOKUP_LINKS",
        text: strings.enableLookupTextLink,
        isOn: !disable && lookupLink,
        onPress: this.lookupDelegate.clickEnable,
      },
    ];
    // The Map keeps the order of the modes. Pressing one closes the menu and passes the mode's
    // handler along to dismissLightBox instead of calling it here.
    navigatorDelegate.showSelectionMenu({
      testID: "LOOKUP_MENU",
      title: webReaderStrings.lookupMode,
      selectedIds: modes.filter(({ isOn }) => isOn).map(({ testID }) => testID),
      items: new Map(
        modes.map(({ testID, text, onPress }) => [
          testID,
          { testID, text, onPress: () => navigatorDelegate.dismissLightBox(onPress) },
        ]),
      ),
    });
  };
}
