/*
 * Draws the head of the profile tab: photo, name, level and badge, and for guests a hint with a
 * button that leads to setting up an account. User and points are read from the stores, and as an
 * observer it is drawn again when they change. Whether someone is a guest follows from the email
 * alone.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { accountStrings } from "@/account/accountStrings";
import { isGuestEmail } from "@/account/guestPasswords";
import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableRootStore } from "@/core/store/ObservableRootStore";
import { formatString } from "@/core/strings/formatString";
import { getStrings } from "@/core/strings/getStrings";
import { strings } from "@/core/strings/strings";
import { getBadgeByExp } from "@/core/tables/badges";
import { getLevelByExp } from "@/core/tables/levelsExp";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { settingsStrings } from "../settingsStrings";

/**
 * Sets the width of the photo and, halved, its corner radius: 64 gives 32. Both follow when it
 * changes.
 */
const PHOTO = 64;

interface Props {
  rootStore: ObservableRootStore;
  navigatorDelegate: NavigatorDelegate;
}

export const ProfileHeader = observer(function ProfileHeader(props: Props) {
  const { userStore, learningInfoStore } = props.rootStore;
  // Without a current user the empty object leaves displayName and photoURL undefined, where
  // destructuring undefined itself would throw.
  const { email = "", displayName, photoURL } = userStore.currentUser ?? {};
  const { totalPoint } = learningInfoStore.learningState;
  const { text, secondaryText, tint } = usePalette();
  const isGuest = isGuestEmail(email);
  // The display name comes first, then the label for guests or else the email. With || a blank
  // display name is passed over too, so an account without a name is shown by its email.
  const name = displayName || (isGuest ? settingsStrings.guest : email);
  // A photo of the learner is cropped to fill its frame, while the avatar for those without one is
  // shown whole. Level and badge both come from the same total of points.
  return (
    <View testID="PROFILE_HEADER" style={styles.header}>
      <Picture
        source={photoURL ? { uri: photoURL } : Images.AVATAR}
        width={PHOTO}
        fit={photoURL ? "cover" : "contain"}
        style={[styles.photo, { backgroundColor: tint }]}
      />
      <View style={styles.texts}>
        <DefaultText role="heading" kind="title" numberOfLines={2} style={[styles.name, { color: text }]}>
          {name}
        </DefaultText>
        <DefaultText kind="translation" style={{ color: secondaryText }}>
          {`${formatString(strings.Level, getLevelByExp(totalPoint).id)} · ${getStrings(getBadgeByExp(totalPoint).name)}`}
        </DefaultText>
        {isGuest ? (
          <>
            <DefaultText style={{ color: secondaryText }}>{accountStrings.guestHint}</DefaultText>
            <Button
              testID="ADD_EMAIL_BTN"
              kind="tinted"
              text={settingsStrings.addEmail}
              style={styles.button}
              onPress={() => props.navigatorDelegate.push(ScreenName.SET_UP_ACCOUNT_SCREEN)}
            />
          </>
        ) : null}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  header: { flexDirection: "row", alignItems: "center", gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  photo: { borderRadius: PHOTO / 2, overflow: "hidden" },
  texts: { flex: 1 },
  // A name that is written from right to left stays beside the photo too.
  name: { textAlign: "left" },
  button: { alignSelf: "flex-start", marginTop: 8 },
});
