import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { CloseButton } from "@/ui-framework/dialogs/frame/CloseButton";
import { LightBoxFrame } from "@/ui-framework/dialogs/frame/LightBoxFrame";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { NotiReminderLightBoxScreenDelegate } from "./NotiReminderLightBoxScreenDelegate";

/** Invites learners to allow notifications, so that reminders can reach them. */
export const NotiReminderLightBoxContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_NOTI_REMINDER,
  delegate: (screen) => new NotiReminderLightBoxScreenDelegate(screen),
  view: (screen) => {
    const { text, secondaryText } = usePalette();
    const { closePopup, closePopupNotNow, goToSettingNoti } = screen.screenDelegate;
    return (
      <LightBoxFrame {...screen} isTouchable={false} containerStyle={styles.veil} innerStyle={styles.inner}>
        <Card style={styles.card}>
          <CloseButton testID="CLOSE_BTN" onPress={closePopup} />
          <DefaultText role="heading" kind="heading" style={[styles.text, { color: text }]}>
            {strings.learningReminder}
          </DefaultText>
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
        </Card>
      </LightBoxFrame>
    );
  },
});

const styles = StyleSheet.create({
  veil: { alignItems: "center", justifyContent: "center" },
  inner: { width: "80%", maxWidth: 343 },
  card: { alignItems: "center", gap: 16, paddingVertical: 24 },
  text: { textAlign: "center" },
  buttons: { alignSelf: "stretch", gap: 4 },
});
