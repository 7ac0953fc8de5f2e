/*
 * Fills the place of the meanings when a text has none: the reason with a button on top, then the
 * AI's explanation and the learner's own definitions, and a footer with the word book below the
 * scrolling part.
 */
import { observer } from "mobx-react-lite";
import { type ComponentRef, useRef } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { StateView } from "@/ui-framework/controls/StateView";
import { dictionaryStrings } from "../dictionaryStrings";
import { AiExplanation } from "../explain/AiExplanation";
import type { describeMiss } from "../views/describeMiss";
import type { DictionaryTabProps } from "./DictionaryTabProps";
import { FooterDef } from "./FooterDef";
import { OwnDefinitions } from "./OwnDefinitions";
import { tabStyles } from "./tabStyles";

interface Props extends DictionaryTabProps {
  miss: ReturnType<typeof describeMiss>;
  onRetry(): void;
}

/** Says why a text has no meanings, and offers the other ways to one. */
export const NotFound = observer(function NotFound(props: Props) {
  const { translateScreen, actions, miss, onRetry } = props;
  // The opened input field of OwnDefinitions calls for the end of the list through this ref when
  // it is laid out.
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  // One button serves two cases. An "empty" miss leads on to the online dictionaries, since asking
  // again would hardly help; another kind runs the same lookup again.
  const hasFailed = miss.kind !== "empty";
  return (
    <>
      <ScrollView
        ref={list}
        testID="WORD_NOT_FOUND"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={tabStyles.list}
      >
        <View style={styles.state}>
          <StateView
            {...miss}
            actionText={hasFailed ? undefined : dictionaryStrings.moreDictionaries}
            onAction={hasFailed ? onRetry : actions.goToListOnlineTranslate}
          />
        </View>
        <AiExplanation {...props} />
        <OwnDefinitions {...props} scrollToEnd={() => list.current?.scrollToEnd()} listed={[]} />
      </ScrollView>
      <FooterDef
        selectedCategory={translateScreen.activeBook.selectedCategory}
        openSelectActiveBook={actions.openSelectActiveBook}
      />
    </>
  );
});

const styles = StyleSheet.create({ state: { minHeight: 320 } });
