/*
 * Shows the settings sheet of the reader, with two tabs of rows under one title. State flows one
 * way: the rows read the observable screen and the settings delegate, and a press calls the
 * delegate, which changes the model. The rows are observers, so they draw again when something
 * they have read changes. Only the open tab is kept in the component.
 */
import { observer } from "mobx-react-lite";
import { type ReactNode, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { popupColorReader } from "@/core/theme/popupColorReader";
import { initThemeStyle } from "@/dictionary/popup/initThemeStyle";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { TextTabs } from "@/ui-framework/controls/TextTabs";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { SheetLayer } from "@/ui-framework/dialogs/frame/SheetLayer";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette, useTheme } from "@/ui-framework/styles/ThemeContext";
import type { ObservableClipboardReaderScreen } from "../ObservableClipboardReaderScreen";
import { SwitchOption } from "../SwitchOption";
import { textReaderStrings } from "../textReaderStrings";
import { FONT_SIZES, type ReaderSettingsDelegate } from "./ReaderSettingsDelegate";

interface Props {
  /**
   * The model is passed down whole, so that each group of rows observes just the fields it reads
   * itself.
   */
  observableScreen: ObservableClipboardReaderScreen;
  /**
   * Its methods are given to the controls without a wrapper. That works because they are arrow
   * functions held in fields; an ordinary method would lose its `this`.
   */
  settingsDelegate: ReaderSettingsDelegate;
}

/**
 * A titled group of which one choice is marked. It needs no observer: the children are built while
 * DisplayRows renders, so what they read is tracked there. The title also names the group for
 * screen readers.
 */
function Choices({ title, children }: { title: string; children: ReactNode }) {
  const { text } = usePalette();
  return (
    <View role="radiogroup" aria-label={title} style={styles.choices}>
      <DefaultText kind="name" style={{ color: text }}>
        {title}
      </DefaultText>
      <View style={styles.row}>{children}</View>
    </View>
  );
}

/** How the text looks, and what a touched word does. */
export const ClipBoardSetting = observer(function ClipBoardSetting(props: Props) {
  const { observableScreen, settingsDelegate } = props;
  // This is local state, so a newly mounted sheet begins with the display tab.
  const [tab, setTab] = useState<"display" | "more">("display");
  // Both row components take the same props, so one element below serves either tab. They must
  // stay outside this function: a component created during a render would be a new type each time
  // and would be mounted afresh. They are declared further down, which is fine because the names
  // are read only when the sheet renders.
  const Rows = tab === "display" ? DisplayRows : MoreRows;
  return (
    <SheetLayer testID="READER_SETTINGS" title={strings.settings} close={settingsDelegate.closeSetting}>
      <View style={styles.tabs}>
        <TextTabs
          tabs={[
            { key: "display", text: strings.display, testID: "DISPLAY_TAB" },
            { key: "more", text: strings.more, testID: "MORE_TAB" },
          ]}
          selected={tab}
          onSelect={setTab}
        />
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <Rows observableScreen={observableScreen} settingsDelegate={settingsDelegate} />
      </ScrollView>
    </SheetLayer>
  );
});

/**
 * The switches show values from the model and the theme, and their handlers take no new value: the
 * delegate works out the opposite from the current state.
 */
const DisplayRows = observer(function DisplayRows({ observableScreen, settingsDelegate }: Props) {
  const theme = useTheme();
  const { popupColor, translateParagraph } = observableScreen;
  const { text, outline } = usePalette();
  // The keys are the ids from popupColorReader. A swatch shows no text, so this name is its only
  // label. Whoever adds a colour there must add its name here, as the cast on the id keeps the
  // compiler from noticing a gap.
  const colorNames = {
    color_1: textReaderStrings.paper,
    color_2: textReaderStrings.warmPaper,
    color_3: textReaderStrings.night,
  };
  // The marked swatch follows the id that initThemeStyle gives for this theme and colour, not the
  // raw value in the model.
  const selectedColor = initThemeStyle(theme, popupColor).id;
  return (
    <>
      <Choices title={textReaderStrings.fontSize}>
        {FONT_SIZES.map((size) => {
          // Compares with the stored size and not with layout.fontSize, which is multiplied by the
          // font scale of the device. At a scale of 1.2, a choice of 15 is laid out at 18 and
          // would mark the wrong button.
          const isSelected = size === settingsDelegate.fontSize;
          return (
            <Touchable
              key={size}
              testID={`FONT_SIZE_${size}`}
              role="radio"
              aria-checked={isSelected}
              aria-label={formatString(textReaderStrings.sizePoints, size)}
              style={[styles.size, { borderColor: isSelected ? paint.accent : outline }]}
              onPress={() => settingsDelegate.selectFontSize(size)}
            >
              <DefaultText style={{ fontSize: size, color: text }}>Aa</DefaultText>
            </Touchable>
          );
        })}
      </Choices>
      <Choices title={textReaderStrings.cardColor}>
        {popupColorReader.map(({ id, value }) => (
          <Touchable
            key={id}
            testID={`CARD_COLOR_${id}`}
            role="radio"
            aria-checked={id === selectedColor}
            aria-label={colorNames[id as keyof typeof colorNames]}
            style={[
              styles.color,
              { backgroundColor: value, borderColor: id === selectedColor ? paint.accent : outline },
            ]}
            onPress={() => settingsDelegate.selectColorPopup(id)}
          />
        ))}
      </Choices>
      <SwitchOption
        testID="DARK_THEME"
        text={textReaderStrings.darkTheme}
        isSelected={theme === Theme.DARK}
        onSelect={settingsDelegate.changeDarkTheme}
      />
      <SwitchOption
        testID="TRANSLATE_PARAGRAPH"
        text={textReaderStrings.translateParagraph}
        isSelected={translateParagraph}
        onSelect={settingsDelegate.toggleTranslateParagraph}
      />
    </>
  );
});

const MoreRows = observer(function MoreRows({ observableScreen, settingsDelegate }: Props) {
  // The layout is taken as an object and its scrollingMode is read further down, still during the
  // render, so a change of it is observed too.
  const { layout, nativeDef, autoPronunciation } = observableScreen;
  return (
    <>
      <SwitchOption
        testID="SCROLLING_MODE"
        text={strings.scrollingMode}
        isSelected={layout.scrollingMode}
        onSelect={settingsDelegate.toggleScrollingMode}
      />
      <SwitchOption
        testID="SHOW_ENGLISH_MEANING"
        text={strings.ShowEnglishMeaning}
        isSelected={nativeDef}
        onSelect={settingsDelegate.toggleNativeDef}
      />
      <SwitchOption
        testID="AUTO_PRONUNCIATION"
        text={strings.AutoPronunciation}
        isSelected={autoPronunciation}
        onSelect={settingsDelegate.toggleAutoPronunciation}
      />
      <SectionRow
        testID="READER_VOICE"
        leftText={strings.voice}
        rightText={settingsDelegate.getVoiceName()}
        showArrow
        onPress={settingsDelegate.goToVoiceSetting}
      />
      <SectionRow
        testID="TRANSLATE_TO"
        leftText={strings.TranslateTo}
        rightText={settingsDelegate.getNativeLanguageName()}
        showArrow
        onPress={settingsDelegate.goToPageSelectNativeLanguage}
      />
    </>
  );
});

/**
 * Chosen and other buttons have the same border width and differ only in its colour, so a choice
 * doesn't move its neighbours.
 */
const styles = StyleSheet.create({
  tabs: { paddingHorizontal: 16 },
  content: { paddingTop: 8, paddingBottom: 24 },
  choices: { gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  row: { flexDirection: "row", flexWrap: "wrap", gap: 12 },
  size: {
    width: 48,
    height: 48,
    borderRadius: 12,
    borderWidth: 2,
    alignItems: "center",
    justifyContent: "center",
  },
  color: { width: 44, height: 44, borderRadius: 22, borderWidth: 2 },
});
