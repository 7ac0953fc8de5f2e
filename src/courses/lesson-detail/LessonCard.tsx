/*
 * Draws one lesson as a row: a progress ring, the name and a line of facts, with the download
 * control at its side. Everything shown is worked out from the props on each render, and presses
 * go back to the parent through its handlers. A running download takes precedence over the stored
 * state, and a finished lesson over its percentage.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { formatPercent } from "@/core/text/formatPercent";
import type { CourseLesson } from "@/state/content/ObservableUnitCourse";
import type { LessonProgress } from "@/state/course/CourseProgressRecord";
import { Card } from "@/ui-framework/controls/Card";
import { CircularProgress } from "@/ui-framework/controls/CircularProgress";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { getLessonPercent } from "../lesson/getLessonPercent";
import { lessonStrings } from "../lessonStrings";

interface DownloadButtonProps {
  /** The lesson's. */
  name: string;
  isDownloaded: boolean;
  /** In percent, while it is being downloaded. */
  progress?: number;
  onDownload?(): void;
  onDelete?(): void;
}

/** Brings a lesson to the device, or takes it off. */
function DownloadButton({ name, isDownloaded, progress, onDownload, onDelete }: DownloadButtonProps) {
  // A progress of 0 still counts as running, so the ring replaces the button from the first moment
  // and a second press cannot start the download again.
  if (progress !== undefined)
    return (
      <CircularProgress
        size={32}
        strokeWidth={3}
        fillValue={progress}
        bgColor={paint.accent}
        label={formatString(lessonStrings.downloading, name)}
      />
    );
  // The const assertion keeps each choice a tuple, so icon, label and handler keep their own types
  // when taken apart.
  const [icon, label, onPress] = isDownloaded
    ? (["trash-2", lessonStrings.deleteDownload, onDelete] as const)
    : (["download", lessonStrings.download, onDownload] as const);
  if (!onPress) return null;
  return <IconButton icon={icon} label={formatString(label, name)} onPress={onPress} />;
}

interface Props {
  lesson: CourseLesson;
  progress?: LessonProgress;
  isDownloaded: boolean;
  /** In percent, while it is being downloaded. */
  downloadProgress?: number;
  onPress(): void;
  onDownload?(): void;
  onDelete?(): void;
}

/** A lesson with what the learner has done of it. */
export function LessonCard(props: Props) {
  const { lesson, progress, isDownloaded, downloadProgress, onPress, onDownload, onDelete } = props;
  const { text, note, accentText, success } = usePalette();
  // Empty pieces are dropped before counting: "cat,dog," splits into three pieces but counts as 2
  // words, and an empty or absent context counts as 0.
  const words = lesson.context?.split(",").filter(Boolean).length ?? 0;
  // Absent progress counts as unfinished. Once this is true, the ring is filled to 100 whatever
  // the percentage says.
  const isFinished = progress?.isFinish === true;
  const percent = getLessonPercent(progress);
  // A fact that does not apply is an empty string, which is filtered out before joining, so the
  // dot appears just between two real facts.
  const facts = [
    words > 0 ? `${words} ${words === 1 ? strings.word : strings.words}` : "",
    isFinished ? lessonStrings.finished : "",
  ];
  // The download control stands beside the touchable, not inside it, so pressing it does not open
  // the lesson as well.
  return (
    <Card style={styles.card}>
      <Touchable testID={`LESSON_${lesson.id}`} style={styles.lesson} onPress={onPress}>
        <CircularProgress
          size={48}
          label={isFinished ? lessonStrings.finished : formatPercent(percent)}
          strokeWidth={4}
          fillValue={isFinished ? 100 : percent}
          bgColor={isFinished ? paint.full : undefined}
        >
          <Feather name={isFinished ? "check" : "play"} size={20} color={isFinished ? success : accentText} />
        </CircularProgress>
        <View style={styles.texts}>
          <DefaultText kind="listTitle" style={{ color: text }}>
            {lesson.name}
          </DefaultText>
          <DefaultText kind="note" style={{ color: note }}>
            {facts.filter(Boolean).join(" · ")}
          </DefaultText>
        </View>
      </Touchable>
      <View style={styles.control}>
        <DownloadButton
          name={lesson.name}
          isDownloaded={isDownloaded}
          progress={downloadProgress}
          onDownload={onDownload}
          onDelete={onDelete}
        />
      </View>
    </Card>
  );
}

/**
 * The card gives up its own padding and the touchable takes it over, so that presses near the edge
 * count too. The control column has a fixed width of 52, which keeps the name in place when the
 * button gives way to the 32 wide ring or to nothing.
 */
const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", padding: 0 },
  lesson: { flex: 1, flexDirection: "row", alignItems: "center", gap: 14, borderRadius: 16, padding: 14 },
  texts: { flex: 1, gap: 2 },
  control: { width: 52, alignItems: "center" },
});
