/*
 * Draws the button for an AI explanation in one of two shapes: a bare sign, or a pill with the
 * sign and its name. Both share the press handler and the accessible label, so the sign is named
 * for screen readers too. What a press leads to is left to `onClick`.
 */
import { StyleSheet } from "react-native";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { Sparkles } from "../explain/Sparkles";

interface Props {
  onlyIcon?: boolean;
  /** Of its name. */
  color?: string;
  onClick(): void;
}

/** Asks the AI to explain the text: a sign where room is short, else with its name. */
export function BtnAiExplain({ onlyIcon = false, color, onClick }: Props) {
  const press = () => {
    // Only the pill logs the event here; the bare sign goes straight to `onClick`.
    if (!onlyIcon) RemoteLogger.logEvent("kest_lookup_ai", { source: "popup" });
    onClick();
  };
  return (
    <Touchable
      testID="AI_EXPLAIN_BTN"
      aria-label={strings.AI_Explain}
      shrinks
      style={onlyIcon ? styles.icon : styles.pill}
      onPress={press}
    >
      <Sparkles width={onlyIcon ? 22 : 14} color={paint.assistant} />
      {onlyIcon ? null : (
        <DefaultText kind="small" style={{ color }}>
          {strings.AI_Explain}
        </DefaultText>
      )}
    </Touchable>
  );
}

/**
 * The radius of 22 is half of 44, which makes the sign's area a circle.
 */
const styles = StyleSheet.create({
  icon: { width: 44, height: 44, borderRadius: 22, alignItems: "center", justifyContent: "center" },
  pill: {
    height: 28,
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: paint.assistant,
    borderRadius: 100,
    paddingHorizontal: 10,
  },
});
