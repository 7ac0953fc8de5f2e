/*
 * Shows the number of recorded failures and, if there are some, a button to send them. Both the
 * count and the sent mark come from the event store, while the delegate holds whether a sending is
 * under way. With an empty list only the count is drawn.
 */
import { StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { Button } from "@/ui-framework/controls/Button";
import { IntroText } from "../shared/IntroText";
import { EventLogsScreenDelegate } from "./EventLogsScreenDelegate";

/** How many failures this device has recorded, and a way to send them to the developers. */
export const EventLogsScreenContainer = defineScreen({
  name: ScreenName.EVENT_LOGS_SCREEN,
  topBarID: "MORE_TOP_BAR",
  title: () => strings.eventLogs,
  delegate: (screen) => new EventLogsScreenDelegate(screen),
  view: ({ observableScreen, screenDelegate, rootStore }) => {
    // isSendToDevelop gives the button its check mark and "done" look. It stays pressable, but the
    // delegate then returns without sending.
    const { errorList, isSendToDevelop } = rootStore.eventStore;
    const { event_log_desc, event_log_one, event_log_desc_1 } = strings;
    const { length } = errorList;
    // Only exactly 1 takes the singular: 0 and 2 both end with event_log_desc_1, 1 ends with
    // event_log_one.
    const count = `${event_log_desc} ${length} ${length === 1 ? event_log_one : event_log_desc_1}`;
    return (
      <SettingsPage testID="EVENT_LOGS_SCREEN" observableScreen={observableScreen}>
        <IntroText>{count}</IntroText>
        {length > 0 ? <IntroText>{strings.event_log_desc_2}</IntroText> : null}
        {length > 0 ? (
          <Button
            testID="SEND_EVENT_LOGS_BTN"
            kind={isSendToDevelop ? "done" : "outline"}
            size={ButtonSize.LARGE}
            icon={isSendToDevelop ? "check" : undefined}
            busy={screenDelegate.isSending}
            text={strings.Send_to_Developers}
            style={styles.button}
            onPress={screenDelegate.sendLogsToDevelopers}
          />
        ) : null}
      </SettingsPage>
    );
  },
});

/**
 * Declared below the screen, which works because the view reads it only when drawing, after the
 * module has loaded.
 */
const styles = StyleSheet.create({ button: { marginHorizontal: 16 } });
