/*
 * Draws three dialog screens from one record in the light-box model. `defineDialog` ties a screen
 * name to a kind, and `DialogLightBox` reads the record, works out from it and the kind how the
 * dialog can be closed, and puts `Dialog` into a frame. `Dialog` knows neither kinds nor the
 * navigator: it lays out picture, text, body and buttons, and moves the buttons into the scrolling
 * part when height is short.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { getSigns } from "@/core/strings/getSigns";
import { strings } from "@/core/strings/strings";
import { Picture } from "@/core/theme/Picture";
import { defineLightBox } from "../containers/defineScreen";
import { DefaultText } from "../controls/DefaultText";
import { LoadingLines } from "../controls/LoadingLines";
import { defineStyleSheet } from "../styles/defineStyleSheet";
import { isLowScreen } from "../styles/isLowScreen";
import { paint } from "../styles/paint";
import { usePalette, useTheme } from "../styles/ThemeContext";
import { DialogButtons } from "./DialogButtons";
import { dialogStrings } from "./dialogStrings";
import { BoxFrame } from "./frame/BoxFrame";
import { BoxTitle } from "./frame/LightBoxCard";
import type { LightBoxViewProps } from "./frame/LightBoxViewProps";
import { onDialogBack } from "./frame/onDialogBack";
import { useShownRecord } from "./frame/useShownRecord";
import type { DialogButtonRecord } from "./records/DialogButtonRecord";
import type { DialogRecord } from "./records/DialogRecord";

/** A message, a question with its answers, or something to know with its answers below each other. */
type DialogKind = "message" | "choice" | "notice";

/**
 * The kind is fixed when the screen is defined, so a record cannot change it; `DialogDelegate`
 * chooses the kind by the screen name that it opens.
 */
const defineDialog = <Name extends ScreenName>(name: Name, kind: DialogKind) =>
  defineLightBox({
    name,
    onBack: onDialogBack,
    view: (screen) => <DialogLightBox kind={kind} {...screen} />,
  });

/**
 * Serves `show` in `DialogDelegate` and what builds on it, such as the waiting, failure and
 * success dialogs.
 */
export const LightBoxDialogScreenContainer = defineDialog(ScreenName.LIGHT_BOX_DIALOG_SCREEN, "message");
/**
 * Serves questions and also input dialogs, whose body comes in `mainElem`.
 */
export const ChoiceLightBoxContainer = defineDialog(ScreenName.LIGHT_BOX_CHOICE_DIALOG_SCREEN, "choice");
/**
 * A notice differs from a choice in its upper-case title, its stacked buttons and its lack of a
 * cross.
 */
export const NotifyDialogScreenContainer = defineDialog(ScreenName.LIGHT_BOX_NOTIFY_SCREEN, "notice");

/** Draws the dialog of the light-box model, and closes it as its record says. */
const DialogLightBox = observer(function DialogLightBox(props: LightBoxViewProps & { kind: DialogKind }) {
  // The hook has to stay above the early return, since React needs the same hooks in the same
  // order on each render.
  const dialog = useShownRecord("dialog", props);
  if (!dialog) return null;
  // `kind` is taken out here so that the frame receives only the light-box props.
  const { kind, ...lightBox } = props;
  const { testID = "DIALOG", title, message, closeOnTouchOutside, onBackgroundPress } = dialog;
  // For a message this decides the cross and also the default of `isWaiting`. A record with
  // nothing but a message counts as waiting and gets the loading lines; with
  // `closeOnTouchOutside`, an icon or a button it does not. An `isWaiting` in the record overrides
  // this, which lets a waiting dialog have a cross.
  const isClosable = dialog.showCloseButton === true || closeOnTouchOutside === true;
  // A choice gets the cross even if its record says nothing about closing, a message only if it is
  // closable, and a notice never. `hidesCloseButton` can still take it away below.
  const hasCross = kind === "choice" || (kind === "message" && isClosable);
  const close = () => props.navigatorDelegate.dismissLightBox();
  // A message has the cross in place of it.
  const closing: DialogButtonRecord[] =
    kind !== "message" && dialog.showCloseButton
      ? [{ testID: "CLOSE_DIALOG_BTN", text: strings.CLOSE, type: "cancel", onPress: close }]
      : [];
  // The background reacts to touches if they close the dialog or if the record wants to hear of
  // them.
  return (
    <BoxFrame
      {...lightBox}
      testID={testID}
      role="alertdialog"
      label={title ?? message}
      isTouchable={closeOnTouchOutside === true || onBackgroundPress !== undefined}
      onBackgroundPress={() => {
        // `onBackgroundPress` is called whether or not the touch closes the dialog, and after the
        // closing if it does.
        if (closeOnTouchOutside) close();
        onBackgroundPress?.();
      }}
      onClose={hasCross && !dialog.hidesCloseButton ? close : undefined}
      closeID={kind === "message" ? "CLOSE_DIALOG_BTN" : "CLOSE_ICON_BTN"}
    >
      <Dialog
        {...dialog}
        title={kind === "notice" ? title?.toUpperCase() : title}
        isWaiting={
          dialog.isWaiting ??
          (kind === "message" && !dialog.buttonList?.length && !isClosable && !dialog.icon)
        }
        buttonList={[...closing, ...(dialog.buttonList ?? [])]}
        verticalBtn={dialog.verticalBtn || kind === "notice"}
      />
    </BoxFrame>
  );
});

/** What each further button takes from the message above. */
const BUTTON_ROW = 48;

/** Picture, title, message and buttons, for a `LightBoxCard`. */
export function Dialog({
  icon,
  title,
  message,
  buttonList = [],
  verticalBtn = false,
  ...dialog
}: DialogRecord) {
  const { secondaryText } = usePalette();
  const layout = useWindowDimensions();
  const sheet = dialogSheet.compile(layout, useTheme());
  // Only stacked buttons beyond the second cost height. Four of them in a window 700 high give 2 *
  // 48 = 96, so `isLowScreen` is asked about a height of 604.
  const furtherButtons = verticalBtn ? Math.max(0, buttonList.length - 2) : 0;
  // There the picture gives way, and the buttons scroll with the message that they would crowd out.
  const isLow = isLowScreen({ height: layout.height - furtherButtons * BUTTON_ROW });
  // Made ahead because it goes either above the picture or below it, depending on `titleFirst`.
  const heading = title ? <BoxTitle>{title}</BoxTitle> : null;
  // With no buttons this is `null`, so that the gap of the content adds no blank strip under the
  // text.
  const buttons = buttonList.length > 0 ? <DialogButtons {...{ buttonList, verticalBtn }} /> : null;
  // A keyboard takes the room of a field.
  const buttonsScroll = isLow || dialog.mainElem !== undefined;
  // A body in `mainElem` replaces the message even if both are given. `messageBold` follows the
  // message after a space, or stands alone without one. The scroll area can take keyboard focus
  // only when there is no body. "handled" lets a button react to the first tap while the keyboard
  // is open, where otherwise that tap would just close the keyboard.
  return (
    <View style={sheet.content}>
      <ScrollView
        tabIndex={dialog.mainElem ? undefined : 0}
        style={styles.scroll}
        contentContainerStyle={sheet.body}
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
      >
        {dialog.titleFirst ? heading : null}
        {icon && !isLow ? <Picture source={icon} width={88} /> : null}
        {dialog.isWaiting ? <LoadingLines size={48} /> : null}
        {dialog.isIconHelp ? <Feather name="clock" size={32} color={paint.accent} /> : null}
        {dialog.titleFirst ? null : heading}
        {dialog.mainElem ? (
          <View style={styles.main}>{dialog.mainElem}</View>
        ) : message || dialog.messageBold ? (
          <DefaultText testID="DIALOG_MESSAGE" style={[sheet.message, { color: secondaryText }]}>
            {message}
            {dialog.messageBold ? (
              <DefaultText style={styles.bold}>
                {(message ? getSigns().space : "") + dialog.messageBold}
              </DefaultText>
            ) : null}
          </DefaultText>
        ) : null}
        {dialog.isDicDownload ? (
          <View style={styles.download}>
            <Feather name="download" size={16} color={secondaryText} />
            <DefaultText kind="note" style={{ color: secondaryText }}>
              {dialogStrings.staysOnDevice}
            </DefaultText>
          </View>
        ) : null}
        {buttonsScroll ? buttons : null}
      </ScrollView>
      {buttonsScroll ? null : buttons}
    </View>
  );
}

/**
 * `flexShrink` lets the content give way to the height of its frame, so that a long message
 * scrolls and does not push the buttons out.
 */
const dialogSheet = defineStyleSheet({
  baseStyles: (scale) => ({
    content: { flexShrink: 1, gap: scale(24), padding: scale(24) },
    body: { alignItems: "center", gap: scale(12) },
    message: { fontSize: scale(16), lineHeight: scale(24), textAlign: "center" },
  }),
});

/**
 * Without `flexGrow: 0` the scroll area would fill spare height and stretch a dialog with a short
 * message. `main` stretches because the body around it centers its children, which would leave a
 * field only as wide as its content.
 */
const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 1 },
  main: { alignSelf: "stretch" },
  download: { flexDirection: "row", alignItems: "center", gap: 6 },
  bold: { fontWeight: "bold" },
});
