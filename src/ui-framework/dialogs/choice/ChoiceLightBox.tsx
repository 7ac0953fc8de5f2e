/*
 * Shows a question with its answers as a light box. The frame supplies the dialog record, the
 * layout and the close function; the dialog then stacks picture, title, message or custom content,
 * and buttons in one scroll view. The title and message parts compile the same sheet again for the
 * layout they are given. The close button lies outside the scroll view, so it does not move with
 * the content.
 */
import { ScrollView, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { corners, elevation } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { defineLightBox } from "../../containers/defineScreen";
import { DefaultText } from "../../controls/DefaultText";
import { defineStyleSheet } from "../../styles/defineStyleSheet";
import { getPalette } from "../../styles/getPalette";
import { isLowScreen } from "../../styles/isLowScreen";
import type { Layout } from "../../styles/Layout";
import { useTheme } from "../../styles/ThemeContext";
import { CloseButton } from "../frame/CloseButton";
import { type DialogBodyProps, DialogFrame } from "../frame/DialogFrame";
import { DialogMessage } from "../frame/DialogMessage";
import { getButtonList } from "../frame/getButtonList";
import { type LightBoxViewProps, toLightBoxViewProps } from "../frame/LightBoxViewProps";
import { onDialogBack } from "../frame/onDialogBack";
import { ChoiceDialogButtonList } from "./ChoiceDialogButtonList";

interface PartProps {
  screenLayout: Layout;
}

/** A question with its possible answers. */
function ChoiceDialog({ screenLayout, dialog, close }: DialogBodyProps) {
  const theme = useTheme();
  const styles = choiceDialogResponsiveStyles.compile(screenLayout, theme);
  // The message falls back to an empty text because the message part requires a string. It also
  // serves as the accessible label when there is no title.
  const { icon, title, message = "", verticalBtn, hiddenIconCloseButton } = dialog;
  // On a low screen the picture is left out to give the room to the text and the answers. A
  // `mainElem` replaces the message, and `boxContainer` styles only that custom content. The
  // answers come from `getButtonList`, which gets the close function too, and they scroll with the
  // rest.
  return (
    <View
      testID={dialog.testID ?? "DIALOG"}
      role="alertdialog"
      aria-modal
      aria-label={title ?? message}
      style={styles.dialog_container}
    >
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={styles.container}
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
      >
        {icon === undefined || isLowScreen(screenLayout) ? null : (
          <Picture source={icon} width={88} style={styles.iconContainer} />
        )}
        {title === undefined ? null : <ChoiceDialogTitle screenLayout={screenLayout} title={title ?? ""} />}
        {dialog.mainElem ? (
          <View style={[styles.main, dialog.boxContainer]}>{dialog.mainElem}</View>
        ) : (
          <ChoiceDialogMessage screenLayout={screenLayout} message={message} />
        )}
        <ChoiceDialogButtonList
          screenLayout={screenLayout}
          buttonList={getButtonList({ dialog, close })}
          verticalBtn={verticalBtn}
        />
      </ScrollView>
      {hiddenIconCloseButton ? null : <CloseButton testID="CLOSE_ICON_BTN" onPress={close} />}
    </View>
  );
}

function ChoiceDialogTitle({ screenLayout, title }: PartProps & { title: string }) {
  const theme = useTheme();
  const styles = choiceDialogResponsiveStyles.compile(screenLayout, theme);
  return (
    <View style={styles.title_container}>
      <DefaultText role="heading" style={styles.title}>
        {title}
      </DefaultText>
    </View>
  );
}

/**
 * Hands the box style and the text style over separately: the first sets the distance to the
 * title, the second the type and the themed colour.
 */
function ChoiceDialogMessage({ screenLayout, message }: PartProps & { message: string }) {
  const theme = useTheme();
  const styles = choiceDialogResponsiveStyles.compile(screenLayout, theme);
  return (
    <DialogMessage
      screenLayout={screenLayout}
      message={message}
      style={styles.message_container}
      textStyle={styles.message}
    />
  );
}

const light = getPalette(Theme.LIGHT);
const dark = getPalette(Theme.DARK);

/**
 * The height of the layout takes part in the base styles: a low screen gets a vertical padding of
 * 20 instead of 32 before scaling. It is the same test that drops the picture, so the two change
 * together.
 */
const choiceDialogResponsiveStyles = defineStyleSheet({
  baseStyles: (scale, _by, { height }) => ({
    dialog_container: { flexShrink: 1, borderRadius: corners.dialog, ...elevation.floating },
    scroll: { flexGrow: 0, flexShrink: 1 },
    container: {
      alignItems: "center",
      paddingVertical: scale(isLowScreen({ height }) ? 20 : 32),
      paddingHorizontal: scale(25),
    },
    iconContainer: { alignSelf: "center", marginBottom: scale(21) },
    title_container: { alignSelf: "stretch", alignItems: "center" },
    title: { fontSize: scale(14), lineHeight: scale(20), fontWeight: "bold", textAlign: "center" },
    message_container: { marginTop: scale(16) },
    main: { alignSelf: "stretch", marginTop: scale(16) },
    message: { fontSize: scale(14), lineHeight: scale(20), textAlign: "center" },
  }),
  lightStyles: () => ({
    dialog_container: { backgroundColor: light.page },
    title: { color: light.text },
    message: { color: light.text },
  }),
  darkStyles: () => ({
    dialog_container: { backgroundColor: dark.surface },
    title: { color: dark.note },
    message: { color: dark.note },
  }),
});

/**
 * The frame calls this child function with the body props, so the dialog is rendered only when the
 * frame asks for it.
 */
const ChoiceLightBoxScreen = (props: LightBoxViewProps) => (
  <DialogFrame {...props}>{(body) => <ChoiceDialog {...body} />}</DialogFrame>
);

/**
 * Opened by its screen name, with the back action left to `onDialogBack`. The screen is converted
 * to view props before the frame sees it.
 */
export const ChoiceLightBoxContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_CHOICE_DIALOG_SCREEN,
  onBack: onDialogBack,
  view: (screen) => <ChoiceLightBoxScreen {...toLightBoxViewProps(screen)} />,
});
