/*
 * Draws one strategy as a card with two touch areas in its header: the mark chooses the strategy,
 * the title opens or closes the explanation. The section holds no state. It gets isSelected and
 * isOpen from its parent and reports presses through select and toggle, so a strategy can be open
 * without being chosen, and the other way round.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { ReviewStrategy } from "@/core/enums/ReviewStrategy";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { SettingNote } from "../form/SettingNote";
import { describeStrategy, strategyNames } from "../review/describeStrategy";
import { StrategyPreview } from "./StrategyPreview";

interface Props {
  strategy: ReviewStrategy;
  isSelected: boolean;
  /**
   * Independent of isSelected: it decides whether the explanation, the preview and the button are
   * rendered at all.
   */
  isOpen: boolean;
  toggle(): void;
  select(strategy: ReviewStrategy): void;
}

/**
 * Only these two have a preview, since a single sample card shows one fixed side as the question.
 * The others change sides with the level and are explained by text alone.
 */
const { FORWARD, REVERSED } = ReviewStrategy;

/** A strategy: its mark chooses it, the rest of its line shows how it works. */
export function StrategySection({ strategy, isSelected, isOpen, toggle, select }: Props) {
  const { text, accentText, decoration, hairline } = usePalette();
  // Goes through strategyNames to the key of the shared text, so FORWARD leads to strings.Forward.
  const name = strings[strategyNames[strategy]];
  // Used by the mark and by the button in the open part, so both do the same.
  const choose = () => select(strategy);
  return (
    <Card style={styles.card}>
      <View style={styles.header}>
        <Touchable
          testID={`SELECT_REVIEW_STRATEGY_${strategy}`}
          role="radio"
          aria-checked={isSelected}
          aria-label={name}
          hitSlop={20}
          style={styles.mark}
          onPress={choose}
        >
          <Feather
            name={isSelected ? "check-circle" : "circle"}
            size={22}
            color={isSelected ? accentText : decoration}
          />
        </Touchable>
        <Touchable
          testID={`SHOW_REVIEW_STRATEGY_${strategy}`}
          aria-expanded={isOpen}
          style={styles.title}
          onPress={toggle}
        >
          <DefaultText kind={isOpen ? "listTitle" : "body"} style={[styles.name, { color: text }]}>
            {name}
          </DefaultText>
          <Feather
            name={isOpen ? "chevron-up" : "chevron-down"}
            size={20}
            color={isOpen ? accentText : decoration}
          />
        </Touchable>
      </View>
      {isOpen ? (
        <View style={[styles.content, { borderTopColor: hairline }]}>
          <SettingNote parts={describeStrategy(strategy)} />
          {strategy === FORWARD || strategy === REVERSED ? (
            <StrategyPreview isReversed={strategy === REVERSED} />
          ) : null}
          <Button
            testID={`APPLY_REVIEW_STRATEGY_${strategy}`}
            kind={isSelected ? "tinted" : "solid"}
            text={strings.applyStyle}
            onPress={choose}
          />
        </View>
      ) : null}
    </Card>
  );
}

/**
 * The card gives up its padding, and the header and the content set their own. That lets the line
 * above the content run across the card and the title fill the rest of the header for touches.
 */
const styles = StyleSheet.create({
  card: { padding: 0, marginHorizontal: 16, marginBottom: 12 },
  header: { flexDirection: "row", alignItems: "center", paddingLeft: 16 },
  mark: { height: 24, justifyContent: "center" },
  title: {
    flex: 1,
    minHeight: 52,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 12,
  },
  name: { flex: 1 },
  content: { borderTopWidth: StyleSheet.hairlineWidth, padding: 16, gap: 16 },
});
