/*
 * Shows the shared tabs, icon buttons, cards, progress views, section rows, large buttons and
 * full-size state views with sample values. The selected tab is the single piece of state; the
 * figures are constants, and the handlers given do nothing. Colours that depend on the theme come
 * from the palette hook, while a few accents come from the fixed paint table.
 */
import Feather from "@expo/vector-icons/Feather";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { Button } from "../controls/Button";
import { Card } from "../controls/Card";
import { CircularProgress } from "../controls/CircularProgress";
import { DefaultText } from "../controls/DefaultText";
import { IconButton } from "../controls/IconButton";
import { LoadingView } from "../controls/LoadingView";
import { ProgressBar } from "../controls/ProgressBar";
import { SectionGroup } from "../controls/SectionGroup";
import { SectionHeader } from "../controls/SectionHeader";
import { SectionRow } from "../controls/SectionRow";
import { StateView } from "../controls/StateView";
import { TextTabs } from "../controls/TextTabs";
import { paint } from "../styles/paint";
import { usePalette } from "../styles/ThemeContext";

/**
 * Lets rows and state views receive a handler without any effect when it is pressed.
 */
const nothing = () => {};
/**
 * The const assertion keeps the keys as the literals "watch" and "read", so the setter of the tab
 * state can serve as the select handler. With plain strings the types would not fit.
 */
const tabs = [
  { key: "watch", text: "Watch" },
  { key: "read", text: "Read" },
] as const;
/**
 * Each entry is icon, left text and right text, in the order in which the map below unpacks them.
 * The assertion keeps the icon names literal, and the left text doubles as the React key, so it
 * must be unique. An empty right text leaves the account row without a value.
 */
const rows = [
  ["user", "My account", ""],
  ["target", "Daily goal", "20 mins"],
  ["bell", "Reminder", "19:30"],
] as const;

/**
 * The views run from small to large: first the controls that sit in a line or a card, then the
 * grouped rows and wide buttons, then the state views that fill a section.
 */
export function GalleryRows() {
  // Read on each render, so the icons and texts that use these colours follow a change of theme.
  const { accentText, text, secondaryText, note } = usePalette();
  // The type lists the same two keys as the tabs. A new tab needs its key added here as well, or
  // the select handler no longer type-checks.
  const [tab, setTab] = useState<"watch" | "read">("watch");
  // Spread into each row before its own props, so a prop written after the spread wins over a
  // shared one.
  const row = { showArrow: true, onPress: nothing };
  return (
    <>
      <View style={styles.section}>
        <View style={styles.line}>
          <View style={styles.fill}>
            <TextTabs tabs={tabs} selected={tab} onSelect={setTab} />
          </View>
          <IconButton icon="search" label="Search" />
          <IconButton kind="tinted" icon="gift" label="Check in" />
          <IconButton kind="stage" size={52} icon="book-open" label="Open the reader" />
        </View>
        <SectionHeader title="Wordbooks" note="8 wordbooks | 412 words" onAction={nothing} />
        <Card style={styles.card}>
          <View style={styles.line}>
            <CircularProgress isAnimation size={92} fillValue={62} bgColor={accentText}>
              <Feather name="zap" size={36} color={accentText} />
            </CircularProgress>
            <View style={styles.fill}>
              <DefaultText kind="translation" style={{ color: secondaryText }}>
                Today
              </DefaultText>
              <DefaultText kind="display" style={{ color: text }}>
                930
              </DefaultText>
              <DefaultText kind="translation" style={{ color: note }}>
                One more lesson to go
              </DefaultText>
            </View>
            <CircularProgress size={40} fillValue={100} bgColor={paint.orange} />
          </View>
          <ProgressBar fillValue={40} label="Chapter" />
          <ProgressBar fillValue={66.6} height={12} parts={3} color={paint.goal} label="New words" />
        </Card>
        <Card isLoading style={styles.shape} />
      </View>
      <View>
        <SectionGroup header="Settings" icon={<Feather name="settings" size={18} color={secondaryText} />}>
          {rows.map(([icon, leftText, rightText]) => (
            <SectionRow key={leftText} {...row} icon={icon} leftText={leftText} rightText={rightText} />
          ))}
          <SectionRow {...row} icon="star" leftText="What's new" hasDot />
          <SectionRow {...row} icon="globe" leftText="Language" rightText="English" disabled />
        </SectionGroup>
        <View style={styles.section}>
          <Button kind="tinted" size={ButtonSize.X_LARGE} icon="refresh-cw" text="Sync now" />
          <Button kind="tinted" size={ButtonSize.X_LARGE} icon="refresh-cw" text="Syncing" busy />
          <Button kind="quiet" size={ButtonSize.X_LARGE} icon="log-out" text="Log out" />
          <Button kind="danger" size={ButtonSize.LARGE} text="Delete account" />
        </View>
      </View>
      <StateView
        kind="empty"
        text="Nothing to review. Enjoy your day!"
        actionText="Watch a video"
        onAction={nothing}
      />
      <LoadingView onRetry={nothing} />
    </>
  );
}

/**
 * The loading card has no children to give it a size, so its height of 72 must come from the
 * style. The fill entry takes the width that fixed-size neighbours leave, such as the icon buttons
 * beside the tabs or the progress circles beside the figures.
 */
const styles = StyleSheet.create({
  section: { gap: 12, marginHorizontal: 16 },
  line: { flexDirection: "row", alignItems: "center", gap: 12 },
  fill: { flex: 1 },
  card: { gap: 16 },
  shape: { height: 72 },
});
