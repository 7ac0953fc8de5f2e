/*
 * Shows a page of HTML inside a lesson, with a button to go on. The HTML is first dressed in the
 * app's colors, which happens asynchronously, and only then given to the web view. A loading cover
 * lies over the page until the web view reports that it has loaded or failed.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { columnWidths } from "@/core/theme/measures";
import { stage } from "@/exercises/stage/stage";
import { WebPage } from "@/platform/web-view";
import { Button } from "@/ui-framework/controls/Button";
import { LoadingView } from "@/ui-framework/controls/LoadingView";
import { offerLink } from "@/ui-framework/links/offerLink";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { paint } from "@/ui-framework/styles/paint";
import { dressHtml, type PageColors } from "../../views/dressHtml";
import type { QuestionViewProps } from "../kinds/QuestionKind";

/** The page in the app's look; nothing until its type has been read. */
function useDressedHtml(html: string, colors: PageColors): string | undefined {
  // The source is kept next to the result, so that a page can be told apart from one made for an
  // earlier text.
  const [dressed, setDressed] = useState<{ html: string; page: string }>();
  useEffect(() => {
    void dressHtml(html, colors).then((page) => setDressed({ html, page }));
  }, [html, colors]);
  // After html changes, the state still holds the former page until the new one is dressed. The
  // comparison keeps that old page from being shown.
  return dressed?.html === html ? dressed.page : undefined;
}

/**
 * Kept outside the component so that it is the same object on every render. The effect above
 * depends on it and would otherwise dress the page again each time.
 */
const COLORS = { background: paint.night, text: paint.white, link: getPalette(Theme.DARK).accentText };

export function ContentPageView({ delegate: html, prompt, player }: QuestionViewProps<string>) {
  const [isLoading, setIsLoading] = useState(true);
  const page = useDressedHtml(html, COLORS);
  // Serves errors too, or the cover would stay over a page that failed.
  const show = () => setIsLoading(false);
  return (
    <View style={styles.frame}>
      <View style={styles.page}>
        {page ? (
          <WebPage
            source={{ html: page }}
            title={prompt.instruction}
            scriptsEnabled={false}
            onOtherApp={offerLink}
            onLoad={show}
            onError={show}
          />
        ) : null}
        {isLoading ? (
          <View style={[StyleSheet.absoluteFill, styles.loading]}>
            <LoadingView />
          </View>
        ) : null}
      </View>
      <Button
        testID="PAGE_DONE_BTN"
        size={ButtonSize.X_LARGE}
        text={strings.Continue}
        onPress={() => player.handleAnswerCorrect({ isSilent: true })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, width: "100%", maxWidth: columnWidths.reading, alignSelf: "center", gap: 16 },
  page: { flex: 1 },
  loading: { backgroundColor: stage.ground },
});
