/*
 * Lists the conditions for the certificate of the open course under a picture and a heading. The
 * course comes from `courseStore.courseDetail`, and `getCertificateSteps` turns its settings into
 * finished, numbered sentences, so the view does no more than lay them out.
 */
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { scenes } from "@/core/theme/Images";
import { corners, getPageMargin } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { getCertificateSteps } from "./getCertificateSteps";

/** Tells how to earn the certificate of the open course. */
export const CourseCertificateScreenContainer = defineScreen({
  name: ScreenName.COURSE_CERTIFICATE,
  // A function, so the string is looked up when the title is asked for rather than when the module
  // loads.
  title: () => strings.courseCertificate,
  view: ({ observableScreen, rootStore }) => {
    const { text, secondaryText } = usePalette();
    // Without an open course the list of steps is empty, and picture and heading stand alone.
    // Steps are keyed by their text, so two equal sentences would clash.
    const { courseDetail } = rootStore.courseStore;
    const paddingHorizontal = getPageMargin(observableScreen.screenLayout.width);
    return (
      <Screen testID={ScreenName.COURSE_CERTIFICATE} observableScreen={observableScreen} useSafeAreaView>
        <PageScrollView contentContainerStyle={[styles.content, { paddingHorizontal }]}>
          <Picture source={scenes.exam} height={160} fit="cover" style={styles.picture} />
          <DefaultText kind="title" role="heading" style={{ color: text }}>
            {strings.howToGetCourseCertificateTitle}
          </DefaultText>
          {(courseDetail ? getCertificateSteps(courseDetail) : []).map((step) => (
            <DefaultText key={step} style={{ color: secondaryText }}>
              {step}
            </DefaultText>
          ))}
        </PageScrollView>
      </Screen>
    );
  },
});

const styles = StyleSheet.create({
  content: { gap: 16, paddingVertical: 16 },
  picture: { width: "100%", borderRadius: corners.card },
});
