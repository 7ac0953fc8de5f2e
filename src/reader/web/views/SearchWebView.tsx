import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { showsForeignPages, WebPage } from "@/platform/webView";
import { LoadingView } from "@/ui-framework/controls/LoadingView";
import { StateView } from "@/ui-framework/controls/StateView";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { pageScript } from "../bridge/pageScript";
import { webReaderStrings } from "../webReaderStrings";
import { ReaderProgressBar } from "./ReaderProgressBar";
import type { WebReaderProps } from "./WebReaderProps";

/** The page, or what stands in its place while it loads and when it can't be shown. */
export const SearchWebView = observer(function SearchWebView(props: WebReaderProps) {
  const { theme, observableScreen, screenDelegate } = props;
  const { state, content, title, url, isShowArticle, progressLoadpage, visit } = observableScreen;
  const ground = { backgroundColor: getPalette(theme).surface };
  if (state === "failed")
    return (
      <View style={[styles.fill, ground]}>
        <StateView
          testID="ERROR"
          theme={theme}
          kind="error"
          isLocal={!showsForeignPages}
          text={showsForeignPages ? undefined : webReaderStrings.cantShow}
          actionText={showsForeignPages ? undefined : webReaderStrings.openOutside}
          onAction={showsForeignPages ? screenDelegate.refresh : screenDelegate.openOutside}
        />
      </View>
    );
  return (
    <>
      {showsForeignPages || isShowArticle ? (
        <WebPage
          key={visit}
          ref={screenDelegate.parts.page.connect}
          source={content}
          title={title || url}
          scriptsEnabled
          // An article brings the script along.
          injectedScript={isShowArticle ? undefined : pageScript}
          onMessage={screenDelegate.onMessage}
          onLoad={screenDelegate.onLoadEnd}
          onError={screenDelegate.onError}
          onHistoryChange={screenDelegate.onHistoryChange}
          onNavigate={screenDelegate.onNavigate}
          onProgress={screenDelegate.onProgress}
        />
      ) : null}
      {state === "loading" && progressLoadpage < 50 ? (
        <View style={[StyleSheet.absoluteFill, ground]}>
          <LoadingView theme={theme} />
        </View>
      ) : null}
      {showsForeignPages ? <ReaderProgressBar theme={theme} progress={progressLoadpage} /> : null}
    </>
  );
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
