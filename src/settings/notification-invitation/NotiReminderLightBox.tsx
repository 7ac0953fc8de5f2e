/*
 * Shows a light box with a picture, a text and two buttons that asks for permission to notify. Its
 * delegate gives three ways out, and each dismisses the box: closing does no more, the text button
 * also counts the refusal, and the large button goes on to ask for notifications.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { BoxFrame } from "@/ui-framework/dialogs/frame/BoxFrame";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { NotiReminderLightBoxScreenDelegate } from "./NotiReminderLightBoxScreenDelegate";

/** Invites learners to allow notifications, so that reminders can reach them. */
export const NotiReminderLightBoxContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_NOTI_REMINDER,
  delegate: (screen) => new NotiReminderLightBoxScreenDelegate(screen),
  view: (screen) => {
    // The palette comes from a hook, so this has to stay ahead of any return that depends on a
    // condition.
    const { secondaryText } = usePalette();
    // These can be taken off the delegate because they are arrow functions held in fields and keep
    // their this; plain methods would lose it when a button calls them.
    const { closePopup, closePopupNotNow, goToSettingNoti } = screen.screenDelegate;
    return (
      <BoxFrame
        {...screen}
        title={strings.learningReminder}
        isTouchable={false}
        closeID="CLOSE_BTN"
        onClose={closePopup}
      >
        <View style={styles.content}>
          <Picture source={Images.noti_reminder_icon} width={128} />
          <DefaultText style={[styles.text, { color: secondaryText }]}>
            {strings.learningReminderDesc1}
          </DefaultText>
          <View style={styles.buttons}>
            <Button
              testID="YES_NOTI"
              size={ButtonSize.LARGE}
              text={strings.yesNotifyMe}
              onPress={goToSettingNoti}
            />
            <Button testID="NOT_NOW_BTN" kind="text" text={strings.notNow} onPress={closePopupNotNow} />
          </View>
        </View>
      </BoxFrame>
    );
  },
});

const styles = StyleSheet.create({
  content: { alignItems: "center", gap: 16, padding: 24, paddingTop: 4 },
  text: { textAlign: "center" },
  buttons: { alignSelf: "stretch", gap: 4 },
});
