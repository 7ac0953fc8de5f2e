import { observer } from "mobx-react-lite";
import { type ComponentRef, useRef } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { TransFirst } from "@/core/enums/TransFirst";
import { typography } from "@/core/theme/typography";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import type { ObservableVideoDetailScreen } from "../detail/ObservableVideoDetailScreen";
import type { LineLookupDelegate } from "./LineLookupDelegate";
import { LineText } from "./LineText";

interface Props {
  observableScreen: ObservableVideoDetailScreen;
  lookupDelegate: LineLookupDelegate;
  index: number;
  /** The line being said is drawn larger. */
  isLarge?: boolean;
  color: string;
  translationColor: string;
  phrases?: readonly string[];
  style?: StyleProp<ViewStyle>;
}

/** The size for which the text styles are made. */
const NORMAL_SIZE = 16;
/** How much larger the translation below the line being said is. */
const LARGE = 1.15;

/** A subtitle and its translation. */
export const SubtitleLine = observer(function SubtitleLine(props: Props) {
  const { observableScreen, lookupDelegate, index, isLarge = false, color, translationColor } = props;
  const { lines, lookedUp, settings } = observableScreen;
  const { mainSub, transSub, other } = settings;
  const block = useRef<ComponentRef<typeof View>>(null);
  const line = lines[index];
  if (!line) return null;
  const kind = isLarge ? "title" : "name";
  const scale = (name: "title" | "name" | "translation", size: number) => {
    const { fontSize, lineHeight } = typography[name];
    const factor = size / NORMAL_SIZE;
    return { fontSize: Math.round(fontSize * factor), lineHeight: Math.round(lineHeight * factor) };
  };
  const translation = observableScreen.getTranslation(index);
  const texts = [
    <LineText
      key="text"
      text={line.transcript}
      kind={kind}
      style={{ ...scale(kind, mainSub.fontSize), color: mainSub.fontColor || color }}
      markedIndex={lookedUp?.line === index ? lookedUp.index : undefined}
      phrases={props.phrases}
      onWord={(word, start, { nativeEvent: { pageX } }) =>
        block.current?.measureInWindow((_, top, __, height) =>
          lookupDelegate.lookUp(word, index, start, { bottom: top + height + GAP, center: pageX }),
        )
      }
    />,
    translation ? (
      <DefaultText
        key="translation"
        kind="translation"
        style={{
          ...scale("translation", isLarge ? transSub.fontSize * LARGE : transSub.fontSize),
          color: transSub.fontColor || translationColor,
        }}
      >
        {translation}
      </DefaultText>
    ) : null,
  ];
  return (
    <View ref={block} collapsable={false} style={[styles.block, props.style]}>
      {other.transFirst === TransFirst.On ? texts.toReversed() : texts}
    </View>
  );
});

const GAP = 12;
const styles = StyleSheet.create({ block: { gap: 2 } });
