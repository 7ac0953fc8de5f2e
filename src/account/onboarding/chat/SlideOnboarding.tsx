import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { Slides } from "../Slides";
import { Reminded } from "./Reminded";
import { getSlides, type SlideType } from "./slides";

interface Props {
  type: SlideType;
  /** With an empty text when no reminder is wanted. */
  onSave(time: string): void;
}

/** Shows what the app can do, then asks for the time of the daily reminder. */
export function SlideOnboarding({ type, onSave }: Props) {
  const [index, setIndex] = useState(0);
  const [isOver, setOver] = useState(false);
  const slides = getSlides[type]();
  if (isOver) return <Reminded onSave={onSave} />;
  return (
    <View style={styles.page}>
      <Slides slides={slides} index={index} onIndexChange={setIndex} />
      <Button
        testID="NEXT_BTN"
        size={ButtonSize.X_LARGE}
        text={strings.Next}
        onPress={() => (index < slides.length - 1 ? setIndex(index + 1) : setOver(true))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, gap: 24, paddingVertical: 16 } });
