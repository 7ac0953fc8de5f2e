import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { SheetFrame } from "@/ui-framework/dialogs/frame/SheetFrame";
import type { WebReaderParams } from "../../WebReaderParams";
import { MyBookmarkDelegate } from "./MyBookmarkDelegate";
import { MyBookmarkScreen } from "./MyBookmarkScreen";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.MY_BOOK_MARK_SCREEN]: {
      /** Goes to a page in the reader that is open; without it a reader opens. */
      open?(page: WebReaderParams): void;
    };
  }
}

export const MyBookmarkContainer = defineLightBox({
  name: ScreenName.MY_BOOK_MARK_SCREEN,
  delegate: ({ eventBus, props, passedProps, navigatorDelegate }) =>
    new MyBookmarkDelegate(navigatorDelegate, passedProps.open, eventBus, props.rootStore.setStore),
  view: (screen) => (
    <SheetFrame {...toLightBoxViewProps(screen)} testID="MY_BOOK_MARK_SCREEN" label={strings.MyBookmarks}>
      {(theme, screenLayout) => (
        <MyBookmarkScreen theme={theme} screenLayout={screenLayout} screenDelegate={screen.screenDelegate} />
      )}
    </SheetFrame>
  ),
});
