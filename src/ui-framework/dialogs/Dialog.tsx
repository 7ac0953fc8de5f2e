import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { columnWidths, corners, elevation, getPageMargin } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { ScreenSize } from "@/core/theme/ScreenSize";
import { defineLightBox } from "../containers/defineScreen";
import { DefaultText } from "../controls/DefaultText";
import { LoadingLines } from "../controls/LoadingLines";
import { defineStyleSheet } from "../styles/defineStyleSheet";
import { isLowScreen } from "../styles/isLowScreen";
import type { Layout } from "../styles/Layout";
import { paint } from "../styles/paint";
import { usePalette, useTheme } from "../styles/ThemeContext";
import { DialogButtons, type DialogKind } from "./DialogButtons";
import { dialogStrings } from "./dialogStrings";
import { CloseButton } from "./frame/CloseButton";
import { LightBoxFrame } from "./frame/LightBoxFrame";
import type { LightBoxViewProps } from "./frame/LightBoxViewProps";
import { onDialogBack } from "./frame/onDialogBack";
import { useShownRecord } from "./frame/useShownRecord";
import type { DialogButtonRecord } from "./records/DialogButtonRecord";
import type { DialogRecord } from "./records/DialogRecord";

const defineDialog = <Name extends ScreenName>(name: Name, kind: DialogKind) =>
  defineLightBox({
    name,
    onBack: onDialogBack,
    view: (screen) => <DialogLightBox kind={kind} {...screen} />,
  });

export const LightBoxDialogScreenContainer = defineDialog(ScreenName.LIGHT_BOX_DIALOG_SCREEN, "message");
export const ChoiceLightBoxContainer = defineDialog(ScreenName.LIGHT_BOX_CHOICE_DIALOG_SCREEN, "choice");
export const NotifyDialogScreenContainer = defineDialog(ScreenName.LIGHT_BOX_NOTIFY_SCREEN, "notice");

/** Draws the dialog of the light-box model, and closes it as its record says. */
const DialogLightBox = observer(function DialogLightBox(props: LightBoxViewProps & { kind: DialogKind }) {
  const dialog = useShownRecord("dialog", props);
  if (!dialog) return null;
  const { screenLayout } = props.observableScreen;
  const close = () => props.navigatorDelegate.dismissLightBox();
  return (
    <LightBoxFrame
      {...props}
      isTouchable={dialog.closeOnTouchOutside === true || dialog.onBackgroundPress !== undefined}
      onBackgroundPress={() => {
        if (dialog.closeOnTouchOutside) close();
        dialog.onBackgroundPress?.();
      }}
      containerStyle={[
        styles.container,
        { paddingHorizontal: getPageMargin(screenLayout.width) },
        isLowScreen(screenLayout) ? styles.low : undefined,
      ]}
      innerStyle={styles.inner}
    >
      <Dialog kind={props.kind} screenLayout={screenLayout} dialog={dialog} close={close} />
    </LightBoxFrame>
  );
});

interface Props {
  kind: DialogKind;
  screenLayout: Layout;
  dialog: DialogRecord;
  close(): void;
}

/** What each further button takes from the message above. */
const BUTTON_ROW = 60;

/** Picture, title, message and buttons. A message without a way to answer says that something is under way. */
export function Dialog({ kind, screenLayout, dialog, close }: Props) {
  const isLight = useTheme() === Theme.LIGHT;
  const { page, surface, text, secondaryText } = usePalette();
  const sheet = sheets[kind].compile(screenLayout, isLight ? Theme.LIGHT : Theme.DARK);
  const { icon, title, message, verticalBtn = false, buttonList = [] } = dialog;
  const isMessage = kind === "message";
  const furtherButtons = isMessage && verticalBtn ? Math.max(0, buttonList.length - 2) : 0;
  // There the picture gives way, and the buttons scroll with the message that they would crowd out.
  const isLow = isLowScreen({ height: screenLayout.height - furtherButtons * BUTTON_ROW });
  const isClosable = dialog.showCloseButton === true || dialog.closeOnTouchOutside === true;
  const isWaiting =
    dialog.isWaiting ?? (isMessage && buttonList.length === 0 && !isClosable && icon === undefined);
  const margin = isMessage && verticalBtn ? sheet.besideButtons : undefined;

  const heading = title ? (
    <DefaultText role="heading" style={[sheet.title, { color: text }, margin]}>
      {kind === "notice" ? title.toUpperCase() : title}
    </DefaultText>
  ) : null;
  // A message has its close button in the corner.
  const closing: DialogButtonRecord[] =
    !isMessage && dialog.showCloseButton
      ? [{ testID: "CLOSE_DIALOG_BTN", text: strings.CLOSE, type: "cancel", onPress: close }]
      : [];
  const buttons = (
    <DialogButtons
      kind={kind}
      screenLayout={screenLayout}
      buttonList={[...closing, ...buttonList]}
      verticalBtn={verticalBtn}
      isRound={dialog.hasRoundButtons}
    />
  );
  const buttonsScroll = !isMessage || isLow;
  return (
    <View
      testID={dialog.testID ?? "DIALOG"}
      role="alertdialog"
      aria-modal
      aria-label={title ?? message}
      style={[sheet.box, { backgroundColor: kind === "choice" && isLight ? page : surface }]}
    >
      <ScrollView
        tabIndex={isMessage ? 0 : undefined}
        style={styles.scroll}
        contentContainerStyle={sheet.content}
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
      >
        {dialog.titleFirst ? heading : null}
        {icon && !isLow ? <Picture source={icon} width={88} style={sheet.picture} /> : null}
        {isWaiting ? (
          <View style={sheet.picture}>
            <LoadingLines size={48} />
          </View>
        ) : null}
        {dialog.isIconHelp ? (
          <Feather name="clock" size={32} color={paint.accent} style={sheet.picture} />
        ) : null}
        {dialog.titleFirst ? null : heading}
        {dialog.mainElem ? (
          <View style={[sheet.main, dialog.boxContainer]}>{dialog.mainElem}</View>
        ) : isMessage ? (
          <DefaultText testID="DIALOG_MESSAGE" style={[sheet.message, { color: secondaryText }, margin]}>
            {message}
            {dialog.messageBold ? (
              <DefaultText style={styles.bold}>{`${message ? " " : ""}${dialog.messageBold}`}</DefaultText>
            ) : null}
          </DefaultText>
        ) : (
          <LongMessage
            screenLayout={screenLayout}
            message={message}
            style={sheet.messageFrame}
            textStyle={[sheet.message, { color: text }]}
          />
        )}
        {dialog.isDicDownload ? (
          <View style={sheet.download}>
            <Feather name="download" size={16} color={secondaryText} />
            <DefaultText kind="note" style={{ color: secondaryText }}>
              {dialogStrings.staysOnDevice}
            </DefaultText>
          </View>
        ) : null}
        {buttonsScroll ? buttons : null}
      </ScrollView>
      {buttonsScroll ? null : buttons}
      {(kind === "choice" || (isMessage && isClosable)) && !dialog.hidesCloseButton ? (
        <CloseButton testID={isMessage ? "CLOSE_DIALOG_BTN" : "CLOSE_ICON_BTN"} onPress={close} />
      ) : null}
    </View>
  );
}

interface MessageProps {
  screenLayout: Layout;
  message: string | undefined;
  style: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
}

/** Scrolls by itself and leaves the buttons in view. In a low window the whole dialog scrolls instead. */
function LongMessage({ screenLayout, message, style, textStyle }: MessageProps) {
  const maxHeight = isLowScreen(screenLayout) ? undefined : screenLayout.height / 2;
  return (
    <ScrollView
      tabIndex={0}
      nestedScrollEnabled
      alwaysBounceVertical={false}
      style={[styles.messageFrame, { maxHeight }, style]}
    >
      <DefaultText testID="DIALOG_MESSAGE" style={textStyle}>
        {message}
      </DefaultText>
    </ScrollView>
  );
}

const box = { flexShrink: 1, borderRadius: corners.dialog, ...elevation.floating };

const sheets = {
  message: defineStyleSheet({
    baseStyles: (scale) => {
      const fontSize = ScreenSize.responsiveFontSize(16);
      return {
        // The buttons add their own 12 below.
        box: { ...box, paddingTop: scale(24), paddingBottom: scale(12), paddingHorizontal: scale(10) },
        content: { alignItems: "center" },
        picture: { marginBottom: scale(16) },
        title: {
          fontSize,
          lineHeight: 22,
          fontWeight: "bold",
          textAlign: "center",
          marginBottom: scale(12),
        },
        message: { fontSize, lineHeight: 24, textAlign: "center", paddingHorizontal: scale(16) },
        besideButtons: { paddingHorizontal: scale(32) },
        messageFrame: {},
        main: {},
        download: { flexDirection: "row", alignItems: "center", gap: 6, marginTop: scale(24) },
      };
    },
  }),
  choice: defineStyleSheet({
    baseStyles: (scale, _by, { height }) => ({
      box,
      content: {
        alignItems: "center",
        paddingVertical: scale(isLowScreen({ height }) ? 20 : 32),
        paddingHorizontal: scale(25),
      },
      picture: { marginBottom: scale(21) },
      title: { fontSize: scale(14), lineHeight: scale(20), fontWeight: "bold", textAlign: "center" },
      message: { fontSize: scale(14), lineHeight: scale(20), textAlign: "center" },
      besideButtons: {},
      messageFrame: { marginTop: scale(16) },
      main: { alignSelf: "stretch", marginTop: scale(16) },
      download: {},
    }),
  }),
  notice: defineStyleSheet({
    baseStyles: (scale) => ({
      box: { ...box, marginVertical: scale(16) },
      content: {},
      picture: {},
      title: {
        fontSize: scale(16),
        lineHeight: scale(22),
        fontWeight: "bold",
        textAlign: "center",
        padding: scale(24),
        paddingBottom: scale(8),
      },
      message: { fontSize: scale(14), lineHeight: scale(20) },
      besideButtons: {},
      messageFrame: { marginHorizontal: scale(14), marginVertical: scale(11) },
      main: {},
      download: {},
    }),
  }),
};

const styles = StyleSheet.create({
  container: { alignItems: "center", justifyContent: "center", paddingVertical: 48 },
  low: { paddingVertical: 12 },
  inner: { alignSelf: "center", width: "100%", maxWidth: columnWidths.form },
  scroll: { flexGrow: 0, flexShrink: 1 },
  messageFrame: { alignSelf: "stretch", flexGrow: 0, flexShrink: 0 },
  bold: { fontWeight: "bold" },
});
