import Feather from "@expo/vector-icons/Feather";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { ButtonSize } from "@/core/enums/ButtonSize";
import type { Theme } from "@/core/enums/Theme";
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
import { getPalette } from "../styles/getPalette";
import type { Layout } from "../styles/Layout";

interface Props {
  theme: Theme;
  screenLayout: Layout;
}

const nothing = () => {};
const tabs = [
  { key: "watch", text: "Watch" },
  { key: "read", text: "Read" },
] as const;
const rows = [
  ["user", "My account", ""],
  ["target", "Daily goal", "20 mins"],
  ["bell", "Reminder", "19:30"],
] as const;

export function GalleryRows({ theme, screenLayout }: Props) {
  const { accentText, text, secondaryText, note } = getPalette(theme);
  const [tab, setTab] = useState<"watch" | "read">("watch");
  const row = { theme, screenLayout, showArrow: true, onPress: nothing };
  return (
    <>
      <View style={styles.section}>
        <View style={styles.line}>
          <View style={styles.fill}>
            <TextTabs theme={theme} tabs={tabs} selected={tab} onSelect={setTab} />
          </View>
          <IconButton theme={theme} icon="search" label="Search" />
          <IconButton theme={theme} kind="tinted" icon="gift" label="Check in" />
          <IconButton theme={theme} kind="stage" size={52} icon="book-open" label="Open the reader" />
        </View>
        <SectionHeader theme={theme} title="Wordbooks" note="8 wordbooks | 412 words" onAction={nothing} />
        <Card theme={theme} style={styles.card}>
          <View style={styles.line}>
            <CircularProgress theme={theme} isAnimation size={92} fillValue={62} bgColor={accentText}>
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
            <CircularProgress
              theme={theme}
              size={40}
              fillValue={100}
              bgColor={config.styles.warningExtreme}
            />
          </View>
          <ProgressBar theme={theme} fillValue={40} label="Chapter" />
          <ProgressBar
            theme={theme}
            fillValue={66.6}
            height={12}
            parts={3}
            color={config.styles.secondaryPistachio}
            label="New words"
          />
        </Card>
        <Card theme={theme} isLoading style={styles.shape} />
      </View>
      <View>
        <SectionGroup
          theme={theme}
          screenLayout={screenLayout}
          header="Settings"
          icon={<Feather name="settings" size={18} color={secondaryText} />}
        >
          {rows.map(([icon, leftText, rightText]) => (
            <SectionRow key={leftText} {...row} icon={icon} leftText={leftText} rightText={rightText} />
          ))}
          <SectionRow {...row} icon="star" leftText="What's new" hasDot />
          <SectionRow {...row} icon="globe" leftText="Language" rightText="English" disabled />
        </SectionGroup>
        <View style={styles.section}>
          <Button theme={theme} kind="tinted" size={ButtonSize.X_LARGE} icon="refresh-cw" text="Sync now" />
          <Button
            theme={theme}
            kind="tinted"
            size={ButtonSize.X_LARGE}
            icon="refresh-cw"
            text="Syncing"
            busy
          />
          <Button theme={theme} kind="quiet" size={ButtonSize.X_LARGE} icon="log-out" text="Log out" />
          <Button theme={theme} kind="danger" size={ButtonSize.LARGE} text="Delete account" />
        </View>
      </View>
      <StateView
        theme={theme}
        kind="empty"
        text="Nothing to review. Enjoy your day!"
        actionText="Watch a video"
        onAction={nothing}
      />
      <LoadingView theme={theme} onRetry={nothing} />
    </>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, marginHorizontal: 16 },
  line: { flexDirection: "row", alignItems: "center", gap: 12 },
  fill: { flex: 1 },
  card: { gap: 16 },
  shape: { height: 72 },
});
