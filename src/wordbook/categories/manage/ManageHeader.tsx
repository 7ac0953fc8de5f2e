/*
 * Renders the head of the book list: a picture with the title and a sync note, the status chips
 * and, for archived words, the way to auto-archiving. ManageHeader observes the screen model and
 * the sync store, so it redraws when the status or the sync state changes. A touched chip goes to
 * the delegate, which sets the status and lists the books afresh. BackgroundHeader gets plain
 * values and the scroll position, from which it shifts the picture against the scrolling.
 */
import { observer } from "mobx-react-lite";
import { Animated, StyleSheet, View } from "react-native";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import { fade } from "@/core/theme/changeColor";
import { Images } from "@/core/theme/Images";
import { getListMargin } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import type { PictureSource } from "@/core/theme/PictureSource";
import { Chip } from "@/ui-framework/controls/Chip";
import { ChipRow } from "@/ui-framework/controls/ChipRow";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { paint } from "@/ui-framework/styles/paint";
import { categoryStrings } from "../categoryStrings";
import { statusFilters } from "../terms/vocabularyFilters";
import type { ManageScreenProps } from "./ManageScreenDelegate";

interface Props extends ManageScreenProps {
  /**
   * Both the height of the frame and the end of the scroll range, so the picture stops shifting
   * just when its frame has been scrolled past.
   */
  pictureHeight: number;
  /**
   * Only read here: whoever renders the list has to drive it with the vertical offset, in the same
   * unit as pictureHeight.
   */
  scrollY: Animated.Value;
}

/** All that stands above the books. */
export const ManageHeader = observer(function ManageHeader(props: Props) {
  const { observableScreen, screenDelegate, rootStore, pictureHeight, scrollY } = props;
  const { screenLayout, isClipBank, selectedVocabularyStatus } = observableScreen;
  // Title and chips share this margin, so they line up at any screen width.
  const margin = getListMargin(screenLayout.width);
  return (
    <>
      <BackgroundHeader
        backgroundSource={isClipBank ? Images.CLIP_BANK_BG : Images.WORD_BANK_BG}
        title={screenDelegate.title}
        note={rootStore.syncStore.currentState === "SYNCING" ? `${strings.Syncing}…` : undefined}
        width={screenLayout.width}
        height={pictureHeight}
        margin={margin}
        scrollY={scrollY}
      />
      <ChipRow margin={margin} style={styles.filters}>
        {statusFilters.map((status) => (
          <Chip
            key={status}
            testID={`FILTER_BTN_BY_VOCABULARY_STATUS_${status}`}
            text={categoryStrings[status]}
            isSelected={status === selectedVocabularyStatus}
            onPress={() => screenDelegate.selectStatus(status)}
          />
        ))}
      </ChipRow>
      {!isClipBank && selectedVocabularyStatus === VocabularyStatus.ARCHIVED ? (
        <RowCard style={styles.autoArchive}>
          <SectionRow
            testID="AUTO_ARCHIVE_BTN"
            icon="archive"
            leftText={strings.Auto_Archive}
            showArrow
            onPress={screenDelegate.setUpAutoArchive}
          />
        </RowCard>
      ) : null}
    </>
  );
});

interface BackgroundHeaderProps {
  backgroundSource: PictureSource;
  title: string;
  /** Above the title, where it moves nothing. */
  note?: string;
  width: number;
  height: number;
  /** Beside the title. */
  margin: number;
  /** Of the list that begins with it. */
  scrollY: Animated.Value;
}

/** The picture at the top of a list. It stays in its place while the list slides over it. */
function BackgroundHeader(props: BackgroundHeaderProps) {
  const { backgroundSource, title, note, width, height, margin, scrollY } = props;
  // At an offset of 80 the frame has moved up by 80 and the picture moves down by 80 within it, so
  // it seems to stand still. The clamp keeps the shift at 0 when the list is pulled down past its
  // top, and at height once the frame is gone.
  const translateY = scrollY.interpolate({
    inputRange: [0, height],
    outputRange: [0, height],
    extrapolate: "clamp",
  });
  return (
    <View style={[styles.frame, { height }]}>
      <Animated.View style={{ transform: [{ translateY }] }}>
        <Picture source={backgroundSource} width={width} height={height} fit="cover" />
        <View style={[styles.veil, { paddingHorizontal: margin }]}>
          {note ? (
            <DefaultText kind="label" style={styles.note}>
              {note}
            </DefaultText>
          ) : null}
          <DefaultText role="heading" kind="title" style={styles.title}>
            {title}
          </DefaultText>
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * The frame has to hide its overflow: the shifted picture would otherwise show below it, behind
 * the chips. The half-strength shade of the veil keeps the white text readable on a bright
 * picture.
 */
const styles = StyleSheet.create({
  autoArchive: { marginHorizontal: 16, marginBottom: 8 },
  filters: { marginVertical: 8 },
  frame: { overflow: "hidden" },
  veil: {
    position: "absolute",
    inset: 0,
    justifyContent: "flex-end",
    paddingBottom: 16,
    backgroundColor: fade(paint.shade, 0.5),
  },
  note: { color: paint.white },
  title: { fontSize: 24, lineHeight: 32, color: paint.white },
});
