import { observer } from "mobx-react-lite";
import { type ComponentRef, type ReactNode, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { columnWidths } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import type { Layout } from "@/ui-framework/styles/Layout";
import { QuestionClip } from "../clips/QuestionClip";
import type { TermClipDelegate } from "../clips/TermClipDelegate";
import { stage } from "./stage";

interface Props {
  layout: Layout;
  /** Has the video that goes with the question, if there is one. */
  clips?: TermClipDelegate;
  question: ReactNode;
  answer: ReactNode;
  /** The buttons that lead on: they stay in view, however much there is to scroll. */
  footer?: ReactNode;
  /** Where not all fits, the end is in view: a verdict, or what the answer is made of. */
  showsEnd?: boolean;
  /** What is asked, in short. It stands above where the question itself gives way to the end. */
  summary?: string;
}

/** The instruction and the upper edge of its card: without them, what is asked can still be read. */
const HEAD = 48;

/** The question, and where it is answered: below it, or beside it where the screen is wide and low. */
export const QuestionHalves = observer(function QuestionHalves(props: Props) {
  const { layout, clips, question, answer, footer, showsEnd, summary } = props;
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const [room, setRoom] = useState(0);
  const [content, setContent] = useState(0);
  const [clipHeight, setClipHeight] = useState(0);
  const keepEnd = () => {
    if (showsEnd) scroller.current?.scrollToEnd({ animated: false });
  };
  const isLying = layout.width > layout.height;
  // Beside a longer answer the middle of the question would lie below the edge.
  const place = isLying && isLowScreen(layout) ? styles.top : undefined;
  return (
    <View style={styles.halves} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}>
      {showsEnd && summary && content - clipHeight - HEAD > room ? (
        <DefaultText testID="QUESTION_SUMMARY" kind="listTitle" numberOfLines={2} style={styles.summary}>
          {summary}
        </DefaultText>
      ) : null}
      <ScrollView
        ref={scroller}
        onLayout={keepEnd}
        onContentSizeChange={(_, height) => {
          setContent(height);
          keepEnd();
        }}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, isLying ? styles.lying : undefined]}
      >
        <View style={[styles.half, place]}>
          {clips ? (
            <View onLayout={({ nativeEvent }) => setClipHeight(nativeEvent.layout.height)}>
              <QuestionClip layout={layout} delegate={clips} />
            </View>
          ) : null}
          {question}
        </View>
        <View style={[styles.half, styles.answer, place]}>{answer}</View>
      </ScrollView>
      {footer ? <View style={styles.footer}>{footer}</View> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  halves: { flex: 1 },
  summary: { color: stage.text, textAlign: "center", paddingVertical: 8 },
  content: { flexGrow: 1, justifyContent: "space-between", gap: 16, paddingTop: 8 },
  lying: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  half: { flexGrow: 1, flexShrink: 1, width: "100%", maxWidth: columnWidths.reading, alignSelf: "center" },
  top: { alignSelf: "flex-start" },
  footer: { width: "100%", maxWidth: columnWidths.reading, alignSelf: "center", paddingTop: 12 },
  answer: { flexGrow: 0, gap: 12 },
});
