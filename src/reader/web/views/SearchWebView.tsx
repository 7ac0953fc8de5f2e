/*
 * Draws the reader's web area from the observable screen: a failure view with a way to retry, or
 * the page itself with loading signs laid over it. The component holds no state of its own; what
 * the page reports goes to the delegate, and the observer draws again when an observable that it
 * read changes. The platform flag showsForeignPages decides whether an ordinary address can be
 * mounted, or only an article.
 */
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { showsForeignPages, WebPage } from "@/platform/web-view";
import { Button } from "@/ui-framework/controls/Button";
import { LoadingView } from "@/ui-framework/controls/LoadingView";
import { StateView } from "@/ui-framework/controls/StateView";
import { offerLink } from "@/ui-framework/links/offerLink";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { pageScript } from "../bridge/pageScript";
import { webReaderStrings } from "../webReaderStrings";
import type { WebReaderProps } from "./WebReaderProps";

/** The page, or what stands in its place while it loads and when it can't be shown. */
export const SearchWebView = observer(function SearchWebView(props: WebReaderProps) {
  const { observableScreen, screenDelegate } = props;
  const { surface } = usePalette();
  // Reading these while drawing is what subscribes the component to them.
  const { state, title, url, isShowArticle, progressLoadPage, visit } = observableScreen;
  const ground = { backgroundColor: surface };
  // A failure replaces the page instead of covering it, so the page is unmounted and a successful
  // refresh mounts a new one. Hooks have to stay above this early return, because React needs the
  // same hooks on each draw.
  if (state === "offline" || state === "failed")
    return (
      <ScrollView style={ground} contentContainerStyle={styles.failure}>
        {state === "offline" ? (
          <StateView
            testID="NO_INTERNET"
            kind="offline"
            text={strings.NoInternetConnection}
            note={strings.NoInternetConnectionDesc}
            actionText={strings.Refresh}
            onAction={screenDelegate.refresh}
          />
        ) : (
          <StateView
            testID="ERROR"
            kind="error"
            note={showsForeignPages ? undefined : webReaderStrings.cantShow}
            onAction={screenDelegate.refresh}
          />
        )}
        {state === "failed" && !showsForeignPages ? (
          <View style={styles.outside}>
            <Button
              testID="OPEN_OUTSIDE_BTN"
              kind="text"
              icon="external-link"
              size={ButtonSize.LARGE}
              text={webReaderStrings.openOutside}
              onPress={screenDelegate.openOutside}
            />
          </View>
        ) : null}
      </ScrollView>
    );
  // The page is mounted beneath the cover, since it has to load in order to report progress. A new
  // visit value changes the key and so discards the old page. While state is "loading", progress
  // 30 shows the cover; at 70 the cover is gone, and where foreign pages are shown a bar of 70%
  // width remains until 100.
  return (
    <>
      {showsForeignPages || isShowArticle ? (
        <WebPage
          key={visit}
          ref={screenDelegate.parts.page.connect}
          source={observableScreen.getContent()}
          title={title || url}
          scriptsEnabled
          // An article brings the script along.
          injectedScript={isShowArticle ? undefined : pageScript}
          onMessage={screenDelegate.onMessage}
          onOtherApp={offerLink}
          onLoadStart={screenDelegate.onLoadStart}
          onLoad={screenDelegate.onLoadEnd}
          onError={screenDelegate.onError}
          onHistoryChange={screenDelegate.onHistoryChange}
          onNavigate={screenDelegate.onNavigationStateChange}
          onProgress={screenDelegate.setProgressLoadPage}
        />
      ) : null}
      {state === "loading" && progressLoadPage < 50 ? (
        <View style={[StyleSheet.absoluteFill, ground]}>
          <LoadingView />
        </View>
      ) : null}
      {showsForeignPages && progressLoadPage < 100 ? (
        <View aria-hidden style={styles.progress}>
          <View style={[styles.line, { width: `${progressLoadPage}%` }]} />
        </View>
      ) : null}
    </>
  );
});

/**
 * flexGrow lets a short failure view fill the height, while a taller one can still scroll.
 */
const styles = StyleSheet.create({
  failure: { flexGrow: 1 },
  outside: { alignItems: "center", paddingBottom: 16 },
  progress: { position: "absolute", top: 0, left: 0, right: 0, height: 3 },
  line: { height: "100%", backgroundColor: paint.accent },
});
