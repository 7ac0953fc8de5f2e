/*
 * Shows one of three sayings, picked at random when the component mounts, with a line beneath that
 * names it as a proverb.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { clipStrings } from "../clipStrings";

const QUOTES = ["quote1", "quote2", "quote3"] as const;

/** A saying of those who speak the learner's language. */
export function Quote() {
  // The initializer runs once per mount, so a redraw of the parent does not swap the saying while
  // it is read.
  const [key] = useState(() => QUOTES[Math.floor(Math.random() * QUOTES.length)] ?? "quote1");
  return (
    <View style={styles.box}>
      <DefaultText kind="note" numberOfLines={2} style={styles.text}>
        {clipStrings[key]}
      </DefaultText>
      <DefaultText kind="note" style={styles.text}>{`- ${clipStrings.proverb} -`}</DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: "83%", alignSelf: "center", gap: 4 },
  text: { color: stage.secondaryText, textAlign: "center" },
});
