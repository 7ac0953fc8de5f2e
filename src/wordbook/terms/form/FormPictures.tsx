/*
 * Shows a small image with a remove button for each picture address in a text, or nothing when
 * there are none. It keeps no state: the addresses are read anew on each render, and a press hands
 * the address back to the owner, which changes the text.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { FallbackImage } from "@/ui-framework/controls/FallbackImage";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { termStrings } from "../termStrings";

interface Props {
  getAddresses(): readonly string[];
  remove(address: string): void;
}

/** The pictures of a text that is being written, each with a way to take it off. */
export const FormPictures = observer(function FormPictures({ getAddresses, remove }: Props) {
  // Calling the getter in here lets the observer follow the text behind it. Repeated addresses are
  // joined because the address is the key of its row: a, b, a gives two pictures.
  const addresses = [...new Set(getAddresses())];
  if (addresses.length === 0) return null;
  return (
    <View style={styles.pictures}>
      {addresses.map((address) => (
        <View key={address} style={styles.picture}>
          <FallbackImage
            testID="FORM_PICTURE"
            uri={address}
            accessibilityLabel={strings.Image}
            style={styles.image}
          />
          <IconButton
            testID="REMOVE_PICTURE_BTN"
            icon="x"
            label={formatString(termStrings.deleteField, strings.Image)}
            onPress={() => remove(address)}
          />
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  pictures: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  picture: { flexDirection: "row", alignItems: "center" },
  image: { width: 72, height: 72, borderRadius: 8 },
});
