/*
 * Shows how the import of a PDF is going, in a light box. Mounting starts the import and
 * unmounting cancels it; in between, the view just follows problem and percent in the model. These
 * give four looks: a problem, a wait without a figure, a progress ring, and a finished import that
 * offers to open the document.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { formatPercent } from "@/core/text/formatPercent";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { ScreenSize } from "@/core/theme/ScreenSize";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { CircularProgress } from "@/ui-framework/controls/CircularProgress";
import { controlStrings } from "@/ui-framework/controls/controlStrings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { BoxFrame } from "@/ui-framework/dialogs/frame/BoxFrame";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { pdfStrings } from "../pdfStrings";
import {
  ObservableUploadPdfLightBox,
  UploadPdfLightBoxScreenDelegate,
  type UploadPdfParams,
} from "./UploadPdfLightBoxScreenDelegate";

/**
 * Ties the light box's name to its params for the type checker; the view reads the file's name
 * from them.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.LIGHT_BOX_UPLOAD_PDF]: UploadPdfParams;
  }
}

export const UploadPdfLightBoxContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_UPLOAD_PDF,
  model: () => new ObservableUploadPdfLightBox(),
  delegate: (screen) => new UploadPdfLightBoxScreenDelegate(screen),
  onMount: ({ screenDelegate }) => void screenDelegate.import(),
  // Runs however the box goes away, so an import that is still under way doesn't outlive it.
  onUnmount: ({ screenDelegate }) => screenDelegate.cancel(),
  view: (screen) => {
    const { text, secondaryText, success } = usePalette();
    const { observableScreen, screenDelegate, passedProps } = screen;
    const { problem, percent } = observableScreen;
    // Splits the progress in two: at 99 the ring has the accent colour and the lower button says
    // Cancel, at 100 the colours change and the button for reading appears.
    const isDone = percent >= 100;
    const title = problem
      ? strings.cantLookupThisDocument
      : isDone
        ? strings.importedSuccessFully
        : strings.importingDocument;
    // A problem is tested first, so it hides any progress made before it. Percent 0 means that no
    // figure is known, hence the spinner in place of an empty ring. A reason is shown in full,
    // whereas a long file name is cut after two lines. The last button changes its label and look
    // with the state, but it runs the same close in each.
    return (
      <BoxFrame {...screen} testID={ScreenName.LIGHT_BOX_UPLOAD_PDF} isTouchable={false} style={styles.box}>
        {problem ? (
          <Picture source={Images.NO_IDEA} width={96} />
        ) : percent > 0 ? (
          <CircularProgress
            size={80}
            strokeWidth={10}
            fillValue={percent}
            bgColor={isDone ? paint.full : paint.accent}
            label={title}
          >
            <DefaultText kind="label" style={{ color: isDone ? success : text }}>
              {formatPercent(percent)}
            </DefaultText>
          </CircularProgress>
        ) : (
          <View style={styles.spinner}>
            <View role="progressbar" aria-label={controlStrings.loading} style={styles.overlay}>
              <LoadingLines size={ScreenSize.responsiveHeight(50)} />
            </View>
          </View>
        )}
        <DefaultText kind="heading" role="heading" style={[styles.text, { color: text }]}>
          {title}
        </DefaultText>
        <DefaultText numberOfLines={problem ? undefined : 2} style={[styles.text, { color: secondaryText }]}>
          {problem ? getReason(problem) : passedProps.pdf.name}
        </DefaultText>
        {isDone ? (
          <Button
            testID="READ_PDF_BTN"
            size={ButtonSize.LARGE}
            text={pdfStrings.read}
            onPress={screenDelegate.open}
          />
        ) : null}
        <Button
          testID="CLOSE_PDF_IMPORT_BTN"
          size={ButtonSize.LARGE}
          kind={problem ? "solid" : "text"}
          text={problem ? strings.gotIt : isDone ? pdfStrings.later : strings.Cancel}
          onPress={screenDelegate.close}
        />
      </BoxFrame>
    );
  },
});

/**
 * Another kind of problem needs an entry here too, or its reason would be undefined. The texts are
 * read at the time of the call, not when the module loads.
 */
const getReason = (problem: "scan" | "locked" | "unreadable") =>
  ({ scan: strings.toviReaderWork, locked: pdfStrings.locked, unreadable: pdfStrings.cantOpen })[problem];

/**
 * The spinner's height equals the ring's size of 80, which keeps the box from jumping when the
 * first figure arrives. It also bounds the overlay, which fills its parent and not the whole box.
 */
const styles = StyleSheet.create({
  box: { alignItems: "center", gap: 12, padding: 24 },
  spinner: { height: 80, justifyContent: "center" },
  overlay: { ...StyleSheet.absoluteFill, zIndex: 100, alignItems: "center", justifyContent: "center" },
  text: { textAlign: "center" },
});
