import { observer } from "mobx-react-lite";
import { LoadingView } from "@/ui-framework/controls/LoadingView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { SpeedLayer } from "../shared/speed/SpeedLayer";
import { BottomBar } from "./BottomBar";
import { PageBook } from "./pages/PageBook";
import { PageListView } from "./pages/PageListView";
import { ReadingArea } from "./pages/ReadingArea";
import type { ReaderProps } from "./ReaderProps";
import { SearchClipboard } from "./search/SearchClipboard";
import { ContextMenu } from "./selection/ContextMenu";
import { ReaderLookup } from "./selection/ReaderLookup";
import { ClipBoardSetting } from "./settings/ClipBoardSetting";

/** The text with all that belongs to reading it. It stands directly in the `Screen`, below a bar of its own. */
export const ClipboardReader = observer(function ClipboardReader(props: ReaderProps) {
  const { observableScreen, screenDelegate } = props;
  const palette = usePalette();
  const { text, layout, showSearchScreen } = observableScreen;
  const { pagesDelegate, selectionDelegate, searchDelegate } = screenDelegate.parts;
  return (
    <>
      <ReadingArea pagesDelegate={pagesDelegate}>
        <PageBook layout={layout} text={text} onPages={pagesDelegate.setPages} />
        {layout.textPagination.length > 0 ? (
          <PageListView
            model={observableScreen}
            pagesDelegate={pagesDelegate}
            selectionDelegate={selectionDelegate}
            color={palette.text}
          />
        ) : (
          <LoadingView />
        )}
        {showSearchScreen ? (
          <SearchClipboard observableScreen={observableScreen} searchDelegate={searchDelegate} />
        ) : null}
      </ReadingArea>
      <BottomBar {...props} />
      <ReaderLayers {...props} />
    </>
  );
});

/** What opens over the text. */
const ReaderLayers = observer(function ReaderLayers(props: ReaderProps) {
  const { observableScreen, screenDelegate } = props;
  const { screenLayout, layout, selection, showContextMenu, openSetting } = observableScreen;
  const { pagesDelegate, selectionDelegate, settingsDelegate } = screenDelegate.parts;
  const place = showContextMenu && selection ? pagesDelegate.getPlace(selection) : undefined;
  return (
    <>
      {place ? (
        <ContextMenu
          place={place}
          areaTop={layout.area.top}
          screenWidth={screenLayout.width}
          copy={selectionDelegate.pressCopyContextMenu}
          lookup={selectionDelegate.pressLookupContextMenu}
        />
      ) : null}
      <ReaderLookup {...props} />
      <SpeedLayer {...props} />
      {openSetting ? (
        <ClipBoardSetting observableScreen={observableScreen} settingsDelegate={settingsDelegate} />
      ) : null}
    </>
  );
});
