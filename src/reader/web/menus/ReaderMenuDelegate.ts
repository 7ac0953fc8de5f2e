import { strings } from "@/core/strings/strings";
import type { ActionMenuDelegate } from "@/ui-framework/delegates/ActionMenuDelegate";
import type { PageLookupDelegate } from "../lookup/PageLookupDelegate";
import type { ObservableReaderSearchScreen } from "../ObservableReaderSearchScreen";
import { webReaderStrings } from "../webReaderStrings";

/** Asks what a touch on the page does. */
export class ReaderMenuDelegate {
  constructor(
    private readonly model: ObservableReaderSearchScreen,
    private readonly menu: Pick<ActionMenuDelegate, "show">,
    private readonly lookupDelegate: Pick<
      PageLookupDelegate,
      "clickDisable" | "dontLookUpLink" | "clickEnable"
    >,
  ) {}

  readonly lookup = (): void => {
    const { disable, lookupLink } = this.model;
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
    this.menu.show({
      testID: "LOOKUP_MENU",
      theme: this.model.ownTheme,
      title: webReaderStrings.lookupMode,
      items: modes.map(({ isOn, ...mode }) => ({ ...mode, icon: isOn ? "check-circle" : "circle" })),
    });
  };
}
