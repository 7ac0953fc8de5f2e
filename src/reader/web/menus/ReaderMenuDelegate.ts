import { strings } from "@/core/strings/strings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ActionMenuDelegate } from "@/ui-framework/delegates/ActionMenuDelegate";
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
    const { props, navigatorDelegate, observableScreen } = this.screen;
    const { disable, lookupLink, ownTheme } = observableScreen;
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
    new ActionMenuDelegate(props.observableLightBox, navigatorDelegate).show({
      testID: "LOOKUP_MENU",
      theme: ownTheme,
      title: webReaderStrings.lookupMode,
      items: modes.map(({ isOn, ...mode }) => ({ ...mode, icon: isOn ? "check-circle" : "circle" })),
    });
  };
}
