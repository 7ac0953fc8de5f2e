/*
 * Draws the notify dialog and defines its light box. `DialogFrame` hands the record, the layout
 * and a way to close to the body, which stacks title, message and buttons in one scroll view. Each
 * part compiles the same style sheet from the layout it is given and the current theme. The
 * buttons come from `getButtonList`, which may put a closing one before the record's own.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { corners, elevation } from "@/core/theme/measures";
import { defineLightBox } from "../../containers/defineScreen";
import { DefaultText } from "../../controls/DefaultText";
import { Touchable } from "../../controls/Touchable";
import { ObservableScreen } from "../../models/ObservableScreen";
import { defineStyleSheet } from "../../styles/defineStyleSheet";
import { getPalette } from "../../styles/getPalette";
import type { Layout } from "../../styles/Layout";
import { useTheme } from "../../styles/ThemeContext";
import { type DialogBodyProps, DialogFrame } from "../frame/DialogFrame";
import { DialogMessage } from "../frame/DialogMessage";
import { getButtonList } from "../frame/getButtonList";
import { type LightBoxViewProps, toLightBoxViewProps } from "../frame/LightBoxViewProps";
import { onDialogBack } from "../frame/onDialogBack";
import type { DialogButtonRecord } from "../records/DialogButtonRecord";

/**
 * The layout is handed down from the frame, so all parts scale by the same measure.
 */
interface PartProps {
  screenLayout: Layout;
}

/** Something to know, with its answers below each other. */
function NotifyDialog({ screenLayout, dialog, close }: DialogBodyProps) {
  const theme = useTheme();
  const styles = notifyDialogResponsiveStyles.compile(screenLayout, theme);
  // A record may have a title alone, so the message falls back to an empty text. Where the title
  // is null or undefined, the message names the dialog for screen readers.
  const { title, message = "" } = dialog;
  // The buttons scroll along with the text: in a low window a long message pushes them down, and
  // they are reached by scrolling. The box shrinks to the room there is but doesn't grow beyond
  // its content.
  return (
    <View
      testID={dialog.testID ?? "DIALOG"}
      role="alertdialog"
      aria-modal
      aria-label={title ?? message}
      style={styles.dialog_container}
    >
      <ScrollView style={styles.scroll} alwaysBounceVertical={false}>
        {title == null ? null : <NotifyDialogTitle screenLayout={screenLayout} title={title} />}
        <NotifyDialogMessage screenLayout={screenLayout} message={message} />
        <NotifyDialogButtonList screenLayout={screenLayout} buttonList={getButtonList({ dialog, close })} />
      </ScrollView>
    </View>
  );
}

/**
 * The capitals are made for display only; the dialog's label keeps the title as the record has it.
 */
function NotifyDialogTitle({ screenLayout, title }: PartProps & { title: string }) {
  const theme = useTheme();
  const styles = notifyDialogResponsiveStyles.compile(screenLayout, theme);
  return (
    <View style={styles.title_container}>
      <DefaultText role="heading" style={styles.title}>
        {title.toUpperCase()}
      </DefaultText>
    </View>
  );
}

/**
 * Passes two styles on: one places the block, the other sets the type.
 */
function NotifyDialogMessage({ screenLayout, message }: PartProps & { message: string }) {
  const theme = useTheme();
  const styles = notifyDialogResponsiveStyles.compile(screenLayout, theme);
  return (
    <DialogMessage
      screenLayout={screenLayout}
      message={message}
      style={styles.message_container}
      textStyle={styles.message}
    />
  );
}

/**
 * Draws the buttons below each other in the order of the list. A record with two buttons and
 * `showCloseButton` gives three, with the closing one on top.
 */
function NotifyDialogButtonList(props: PartProps & { buttonList: readonly DialogButtonRecord[] }) {
  const { screenLayout, buttonList } = props;
  const theme = useTheme();
  const styles = notifyDialogResponsiveStyles.compile(screenLayout, theme);
  // Leaving out the container also saves its top margin, so a dialog without buttons has no gap at
  // its end.
  if (buttonList.length === 0) return null;
  // The order of the text styles matters, as later ones win: a button's own style may replace the
  // colour, but size, line height and weight come last and stay alike for all buttons. A press
  // runs only the button's `onPress`, so a button without one leaves the dialog open.
  return (
    <View style={styles.button_list_container}>
      {buttonList.map((button, index) => (
        <Touchable
          key={button.testID ?? index}
          testID={button.testID}
          disabled={button.disabled}
          style={styles.button}
          onPress={() => button.onPress?.()}
        >
          <DefaultText
            style={[styles.button_text, button.styles?.(theme, screenLayout).textStyle, styles.button_size]}
          >
            {button.text}
          </DefaultText>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * Both palettes are read once, when the module loads. Switching the theme picks the other set of
 * styles and needs no new palette.
 */
const light = getPalette(Theme.LIGHT);
const dark = getPalette(Theme.DARK);

/**
 * Sizes stand in the base and colours in the two theme parts, so a new coloured element needs an
 * entry in both.
 */
const notifyDialogResponsiveStyles = defineStyleSheet({
  // `button_size` is apart from `button_text` so that it can be applied after a button's own
  // style. The scroll view has `flexGrow: 0`, which keeps a short dialog from filling the window.
  baseStyles: (scale) => ({
    dialog_container: {
      flexShrink: 1,
      borderRadius: corners.dialog,
      marginVertical: scale(16),
      ...elevation.floating,
    },
    scroll: { flexGrow: 0, flexShrink: 1 },
    title_container: {
      alignSelf: "stretch",
      alignItems: "center",
      padding: scale(24),
      paddingBottom: scale(8),
    },
    title: { fontSize: scale(16), lineHeight: scale(22), fontWeight: "bold", textAlign: "center" },
    message_container: { marginHorizontal: scale(14), marginVertical: scale(11) },
    message: { fontSize: scale(14), lineHeight: scale(20), textAlign: "auto" },
    button_list_container: { alignSelf: "stretch", marginTop: scale(8) },
    button: {
      alignItems: "center",
      justifyContent: "center",
      borderTopWidth: StyleSheet.hairlineWidth,
      paddingVertical: scale(13),
    },
    button_text: { textAlign: "center" },
    button_size: { fontSize: scale(16), lineHeight: scale(20), fontWeight: "600" },
  }),
  lightStyles: () => ({
    dialog_container: { backgroundColor: light.surface },
    title: { color: light.text },
    message: { color: light.text },
    button: { borderTopColor: light.outline },
    button_text: { color: light.accentText },
  }),
  // Message, dividing lines and button labels share one tone here, so only the title stands out;
  // the light theme sets its buttons apart with an accent.
  darkStyles: () => ({
    dialog_container: { backgroundColor: dark.surface },
    title: { color: dark.text },
    message: { color: dark.note },
    button: { borderTopColor: dark.note },
    button_text: { color: dark.note },
  }),
});

/**
 * The frame calls this child function with the body's props, so the dialog is built only when the
 * frame has something to show.
 */
const NotifyDialogScreen = (props: LightBoxViewProps) => (
  <DialogFrame {...props}>{(body) => <NotifyDialog {...body} />}</DialogFrame>
);

/**
 * Back presses go to `onDialogBack`, which looks up the record by the screen model.
 */
export const NotifyDialogScreenContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_NOTIFY_SCREEN,
  // A function and not one shared model: shown records are kept by `ObservableScreen`, so two
  // dialogs with the same model would overwrite each other's record.
  model: () => new ObservableScreen(),
  onBack: onDialogBack,
  view: (screen) => <NotifyDialogScreen {...toLightBoxViewProps(screen)} />,
});
