/*
 * Lists three beginnings as rows and pushes the list screen for the one pressed. The beginning is
 * passed on as that screen's parameter, which becomes both its title and its search text.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { exampleStrings } from "./exampleStrings";

/**
 * Each entry serves as key, label, part of the testID and parameter, so entries must be unique.
 * "sun" gives the testID EXAMPLE_sun.
 */
const BEGINNINGS = ["sun", "rain", "wind"];

/** The smallest screen: a name, a title and a view. */
export const ExampleScreenContainer = defineScreen({
  name: ScreenName.EXAMPLE_SCREEN,
  title: () => exampleStrings.title,
  view: ({ observableScreen, navigatorDelegate }) => (
    <SettingsPage testID="EXAMPLE_SCREEN" observableScreen={observableScreen}>
      <SectionGroup>
        {BEGINNINGS.map((beginning) => (
          <SectionRow
            key={beginning}
            testID={`EXAMPLE_${beginning}`}
            leftText={beginning}
            showArrow
            onPress={() => navigatorDelegate.push(ScreenName.EXAMPLE_LIST_SCREEN, { beginning })}
          />
        ))}
      </SectionGroup>
    </SettingsPage>
  ),
});
