/*
 * Draws the general dialog: optional picture, title, message, notes and buttons, with a close
 * button where the record allows one. The record's fields are first boiled down to a few
 * decisions, namely whether room is short, whether the dialog can be closed and whether it is
 * waiting. Heading and buttons are then built once as elements, and those decisions and the record
 * place them. The sheet follows the current theme, with some light colours already set in its base
 * part.
 */
import Feather from "@expo/vector-icons/Feather";
import { ScrollView, View } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { corners, elevation } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { ScreenSize } from "@/core/theme/ScreenSize";
import { DefaultText } from "../../controls/DefaultText";
import { LoadingLines } from "../../controls/LoadingLines";
import { defineStyleSheet } from "../../styles/defineStyleSheet";
import { getPalette } from "../../styles/getPalette";
import { isLowScreen } from "../../styles/isLowScreen";
import { paint } from "../../styles/paint";
import { useTheme } from "../../styles/ThemeContext";
import { dialogStrings } from "../dialogStrings";
import { CloseButton } from "../frame/CloseButton";
import type { DialogBodyProps } from "../frame/DialogFrame";
import { LightBoxButtonList } from "./LightBoxButtonList";

/** What each further button takes from the message above. */
const BUTTON_ROW = 60;

/** Picture, title, message and buttons. Without a way to answer, it says that something is under way. */
export function LightBoxDialog({ screenLayout, dialog, close }: DialogBodyProps) {
  const theme = useTheme();
  const styles = lightBoxDialogResponsiveStyles.compile(screenLayout, theme);
  const { title, message, messageBold, titleFirst, verticalBtn = false, buttonList = [] } = dialog;
  // Only a column grows with its buttons, and the first two are taken as given. Four buttons in a
  // column make 2 further ones, so a screen 700 high is judged as if it were 700 - 2 * 60 = 580
  // high. Two buttons, or any row, take nothing off.
  const furtherButtons = verticalBtn ? Math.max(0, buttonList.length - 2) : 0;
  // There the picture gives way, and the buttons scroll with the message that they would crowd out.
  const isLow = isLowScreen({ height: screenLayout.height - furtherButtons * BUTTON_ROW });
  const picture = dialog.icon ?? dialog.icons;
  // The space parts the bold text from the message before it, and is left out when the bold text
  // stands alone. The result is rendered only if there is a bold text.
  const bold = message ? ` ${messageBold}` : messageBold;
  // Being closable by a touch outside is enough for the close button to appear too, unless
  // `noCloseButtonTop` holds it back.
  const isClosable = dialog.showCloseButton === true || dialog.closeOnTouchOutside === true;
  // An explicit value wins, even false. Otherwise a record with only a message counts as waiting
  // and gets the loading lines, while a single button, a way to close or a picture rules that out.
  const isWaiting = dialog.isWaiting ?? (buttonList.length === 0 && !isClosable && !picture);

  // Kept as an element because `titleFirst` decides whether it goes above the picture or below it.
  const heading = title ? (
    <DefaultText role="heading" style={[styles.title, verticalBtn ? styles.title_vertical : undefined]}>
      {title}
    </DefaultText>
  ) : null;
  // Without buttons a spacer takes the place of the margin that the button list would bring.
  // Before scaling, its 12 and the container's bottom padding of 12 match the 24 at the top.
  const buttons =
    buttonList.length > 0 ? (
      <View style={verticalBtn ? styles.button_container_vertical : styles.button_container}>
        <LightBoxButtonList screenLayout={screenLayout} buttonList={buttonList} verticalBtn={verticalBtn} />
      </View>
    ) : (
      <View style={styles.end} />
    );
  // The buttons are placed exactly once: inside the scroll view when room is short, otherwise
  // below it, where they stay in sight while a long message scrolls.
  return (
    <View
      testID={dialog.testID ?? "DIALOG"}
      role="alertdialog"
      aria-modal
      aria-label={title ?? message}
      style={styles.dialog_container}
    >
      <ScrollView
        tabIndex={0}
        style={styles.scroll}
        contentContainerStyle={styles.content}
        alwaysBounceVertical={false}
      >
        {titleFirst ? heading : null}
        {picture && !isLow ? <Picture source={picture} width={88} style={styles.picture} /> : null}
        {isWaiting ? (
          <View style={styles.picture}>
            <LoadingLines size={48} />
          </View>
        ) : null}
        {dialog.isIconHelp ? (
          <Feather name="clock" size={32} color={paint.accent} style={styles.picture} />
        ) : null}
        {titleFirst ? null : heading}
        <DefaultText
          testID="DIALOG_MESSAGE"
          style={[styles.desc, verticalBtn ? styles.desc_vertical : undefined]}
        >
          {message}
          {messageBold ? <DefaultText style={styles.bold}>{bold}</DefaultText> : null}
        </DefaultText>
        {dialog.isDicDownload ? (
          <View style={styles.descFontSize}>
            <Feather name="download" style={styles.iconDownload} />
            <DefaultText kind="note" style={styles.size}>
              {dialogStrings.staysOnDevice}
            </DefaultText>
          </View>
        ) : null}
        {isLow ? buttons : null}
      </ScrollView>
      {isLow ? null : buttons}
      {isClosable && !dialog.noCloseButtonTop ? (
        <CloseButton testID="CLOSE_DIALOG_BTN" onPress={close} />
      ) : null}
    </View>
  );
}

const light = getPalette(Theme.LIGHT);
const dark = getPalette(Theme.DARK);
const toBottom = { alignSelf: "stretch" } as const;

/**
 * Font sizes go through `responsiveFontSize`, but the line heights of title and message are fixed
 * numbers, so a change of one calls for a look at the other.
 */
const lightBoxDialogResponsiveStyles = defineStyleSheet({
  baseStyles: (scale) => {
    const res16 = ScreenSize.responsiveFontSize(16);
    return {
      // The button list adds its own 12 below.
      dialog_container: {
        flexShrink: 1,
        borderRadius: corners.dialog,
        paddingTop: scale(24),
        paddingBottom: scale(12),
        paddingHorizontal: scale(10),
        ...elevation.floating,
      },
      scroll: { flexGrow: 0, flexShrink: 1 },
      content: { alignItems: "center" },
      picture: { marginBottom: scale(16) },
      title: {
        fontSize: res16,
        lineHeight: 22,
        fontWeight: "bold",
        textAlign: "center",
        marginBottom: scale(12),
      },
      desc: { fontSize: res16, lineHeight: 24, textAlign: "center", paddingHorizontal: scale(16) },
      title_vertical: { paddingHorizontal: scale(32) },
      desc_vertical: { paddingHorizontal: scale(32), color: light.secondaryText },
      bold: { fontWeight: "bold" },
      iconDownload: { fontSize: 16, color: light.secondaryText },
      descFontSize: { flexDirection: "row", alignItems: "center", gap: 6, marginTop: scale(24) },
      size: { color: light.secondaryText },
      button_container: { ...toBottom, paddingTop: ScreenSize.responsiveFontSize(24) },
      button_container_vertical: { ...toBottom, paddingTop: ScreenSize.responsiveFontSize(24) },
      end: { height: scale(12) },
    };
  },
  lightStyles: () => ({
    dialog_container: { backgroundColor: light.surface },
    title: { color: light.text },
    desc: { color: light.secondaryText },
  }),
  // `desc_vertical`, `iconDownload` and `size` need dark colours of their own because the base
  // styles give them light ones. In a column `desc_vertical` is applied after `desc`, so its
  // colour is the one that shows.
  darkStyles: () => ({
    dialog_container: { backgroundColor: dark.surface },
    title: { color: dark.note },
    desc: { color: dark.note },
    desc_vertical: { color: dark.note },
    iconDownload: { color: dark.note },
    size: { color: dark.note },
  }),
});
