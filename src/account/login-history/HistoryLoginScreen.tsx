import { FlatList } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { getLanguage } from "@/core/strings/currentLanguage";
import { getPageMargin } from "@/core/theme/measures";
import type { LoginRecord } from "@/state/histories/ObservableHistoryLoginStore";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { StateView } from "@/ui-framework/controls/StateView";
import type { Layout } from "@/ui-framework/styles/Layout";
import { isGuestEmail } from "../guestPasswords";
import { HistoryLoginScreenIds } from "./HistoryLoginScreenIds";
import { historyLoginStrings } from "./historyLoginStrings";

interface Props {
  theme: Theme;
  screenLayout: Layout;
  histories: readonly LoginRecord[];
  onPress(account: LoginRecord): void;
}

/** Everybody who has signed in on this device. */
export function HistoryLoginScreen({ theme, screenLayout, histories, onPress }: Props) {
  return (
    <FlatList
      data={histories}
      keyExtractor={({ userId }) => userId}
      contentContainerStyle={{ flexGrow: 1, paddingHorizontal: getPageMargin(screenLayout.width) - 16 }}
      ListEmptyComponent={<StateView theme={theme} kind="empty" text={historyLoginStrings.empty} />}
      renderItem={({ item }) => {
        const isGuest = isGuestEmail(item.email);
        return (
          <SectionRow
            testID={HistoryLoginScreenIds.ACCOUNT_BTN(item.email)}
            theme={theme}
            screenLayout={screenLayout}
            icon="user"
            leftText={isGuest ? historyLoginStrings.guest : item.displayName || item.email}
            description={isGuest ? new Date(item.createdAt).toLocaleDateString(getLanguage()) : item.email}
            showArrow
            onPress={() => onPress(item)}
          />
        );
      }}
    />
  );
}
