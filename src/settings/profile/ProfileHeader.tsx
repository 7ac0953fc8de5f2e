import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { isGuestEmail } from "@/account/guestPasswords";
import type { ObservableRootStore } from "@/core/store/ObservableRootStore";
import { getStrings } from "@/core/strings/getStrings";
import { strings } from "@/core/strings/strings";
import { getBadgeByExp } from "@/core/tables/badges";
import { getLevelByExp } from "@/core/tables/levelsExp";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { settingsStrings } from "../settingsStrings";

const PHOTO = 64;

export const ProfileHeader = observer(function ProfileHeader(props: { rootStore: ObservableRootStore }) {
  const { userStore, learningInfoStore } = props.rootStore;
  const { email = "", displayName, photoURL } = userStore.currentUser ?? {};
  const { totalPoint } = learningInfoStore.learningState;
  const { text, secondaryText, tint } = usePalette();
  const name = isGuestEmail(email) ? settingsStrings.guest : displayName || email;
  return (
    <View testID="PROFILE_HEADER" style={styles.header}>
      <Picture
        source={photoURL ? { uri: photoURL } : Images.AVATAR}
        width={PHOTO}
        fit={photoURL ? "cover" : "contain"}
        style={[styles.photo, { backgroundColor: tint }]}
      />
      <View style={styles.texts}>
        <DefaultText role="heading" kind="title" numberOfLines={2} style={{ color: text }}>
          {name}
        </DefaultText>
        <DefaultText kind="translation" style={{ color: secondaryText }}>
          {`${strings.Level} ${getLevelByExp(totalPoint).id} · ${getStrings(getBadgeByExp(totalPoint).name)}`}
        </DefaultText>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  photo: { borderRadius: PHOTO / 2, overflow: "hidden" },
  texts: { flex: 1 },
});
