import { observer } from "mobx-react-lite";
import { type Animated, StyleSheet } from "react-native";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { BackgroundHeader } from "./BackgroundHeader";
import { ManageBar } from "./ManageBar";
import type { ManageScreenProps } from "./ManageScreenProps";

interface Props extends ManageScreenProps {
  pictureHeight: number;
  scrollY: Animated.Value;
}

/** All that stands above the books. */
export const ManageHeader = observer(function ManageHeader(props: Props) {
  const { observableScreen, screenDelegate, pictureHeight, scrollY } = props;
  const { screen } = screenDelegate;
  const { screenLayout, isClipBank, selectedVocabularyStatus } = observableScreen;
  return (
    <>
      <BackgroundHeader
        backgroundSource={isClipBank ? Images.CLIP_BANK_BG : Images.WORD_BANK_BG}
        title={screen.title}
        note={props.props.rootStore.syncStore.isSyncVocabulary ? `${strings.Syncing}…` : undefined}
        width={screenLayout.width}
        height={pictureHeight}
        scrollY={scrollY}
      />
      <ManageBar
        selectedVocabularyStatus={selectedVocabularyStatus}
        selectStatus={screen.selectStatus}
        showCategorySortMenu={screen.showCategorySortMenu}
      />
      {!isClipBank && selectedVocabularyStatus === VocabularyStatus.ARCHIVED ? (
        <RowCard style={styles.autoArchive}>
          <SectionRow
            testID="AUTO_ARCHIVE_BTN"
            icon="archive"
            leftText={strings.Auto_Archive}
            showArrow
            onPress={screen.setUpAutoArchive}
          />
        </RowCard>
      ) : null}
    </>
  );
});

const styles = StyleSheet.create({ autoArchive: { marginHorizontal: 16, marginBottom: 8 } });
