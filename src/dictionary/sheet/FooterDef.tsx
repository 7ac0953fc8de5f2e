/*
 * Draws the bar at the foot of the meanings. On the left it has either a switch for the meanings
 * in the learner's language or a plain label, on the right the word book that new meanings go to.
 * The bar holds no state: touches are passed to the parent, which gives the new values back.
 */
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Switch } from "@/ui-framework/controls/Switch";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { TranslateWordbookBar } from "../views/TranslateWordbookBar";

interface Props {
  /**
   * It is handed on to TranslateWordbookBar as it is.
   */
  selectedCategory: string;
  /** The meanings in the learner's language are shown. */
  isShowTranslate?: boolean;
  /** Left out for a word that has meanings in one language only. */
  setNativeDef?(): void;
  openSelectActiveBook(): void;
}

/** Which meanings are shown, and where the saved ones go. */
export function FooterDef({ selectedCategory, isShowTranslate = true, ...props }: Props) {
  const { secondaryText, hairline } = usePalette();
  // The whole row is the switch for touch and for screen readers, while the inner Switch gets a
  // value and no handler. Without setNativeDef the label takes its place, and isShowTranslate has
  // no effect.
  return (
    <View style={[styles.footer, { borderTopColor: hairline }]}>
      {props.setNativeDef ? (
        <Touchable
          role="switch"
          aria-checked={isShowTranslate}
          aria-label={strings.NativeDefinition}
          style={styles.switch}
          onPress={props.setNativeDef}
        >
          <DefaultText kind="note" style={[styles.label, { color: secondaryText }]}>
            {strings.NativeDefinition}
          </DefaultText>
          <Switch value={isShowTranslate} />
        </Touchable>
      ) : (
        <DefaultText kind="note" style={{ color: secondaryText }}>
          {strings.AddTo}
        </DefaultText>
      )}
      <View style={styles.book}>
        <TranslateWordbookBar
          selectedCategory={selectedCategory}
          color={secondaryText}
          onPress={props.openSelectActiveBook}
        />
      </View>
    </View>
  );
}

/**
 * The book is held to 55% of the width, so a long name cannot push the switch out; the label
 * beside the switch may shrink as well.
 */
const styles = StyleSheet.create({
  footer: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    paddingHorizontal: 16,
    paddingVertical: 4,
  },
  switch: {
    flexShrink: 1,
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    borderRadius: 8,
  },
  label: { flexShrink: 1 },
  book: { maxWidth: "55%" },
});
