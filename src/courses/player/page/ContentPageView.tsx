import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import { stage } from "@/games/framework/views/stage";
import { WebPage } from "@/platform/webView";
import { Button } from "@/ui-framework/controls/Button";
import { LoadingView } from "@/ui-framework/controls/LoadingView";
import type { QuestionViewProps } from "../kinds/QuestionKind";

const { bgPrimaryColor, white, lightPrimaryColor } = config.styles;

/** Pages bring no look of their own. */
const dress = (html: string): string => `<!doctype html>
<meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  body { margin: 0; padding: 8px 4px; background: ${bgPrimaryColor}; color: ${white}; font: 18px/1.6 system-ui, sans-serif }
  img, video, table { max-width: 100%; height: auto; border-radius: 12px }
  a { color: ${lightPrimaryColor} }
</style>
${html}`;

export function ContentPageView({ delegate: html, prompt, player }: QuestionViewProps<string>) {
  const [isLoading, setIsLoading] = useState(true);
  const show = () => setIsLoading(false);
  return (
    <View style={styles.frame}>
      <View style={styles.page}>
        <WebPage
          source={{ html: dress(html) }}
          title={prompt.instruction}
          scriptsEnabled={false}
          onLoad={show}
          onError={show}
          onHistoryChange={() => {}}
        />
        {isLoading ? (
          <View style={[StyleSheet.absoluteFill, styles.loading]}>
            <LoadingView theme={Theme.DARK} />
          </View>
        ) : null}
      </View>
      <Button
        testID="PAGE_DONE_BTN"
        theme={Theme.DARK}
        size={ButtonSize.X_LARGE}
        text={strings.Continue}
        onPress={() => player.handleAnswerCorrect({ isSilent: true })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, width: "100%", maxWidth: 720, alignSelf: "center", gap: 16 },
  page: { flex: 1, borderRadius: corners.card, overflow: "hidden" },
  loading: { backgroundColor: stage.ground },
});
