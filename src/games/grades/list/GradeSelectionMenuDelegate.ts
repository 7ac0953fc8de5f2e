/*
 * Opens a menu with an entry for each grade and the current one selected. A press reports the
 * grade to the caller first and then closes the menu. No grade is kept here, so what a choice
 * changes is up to onSelect.
 */
import { Grade } from "@/core/enums/Grade";
import { strings } from "@/core/strings/strings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import { getGradeName, getGradeTestID } from "../../review/card/getGradeName";

/** Lets the learner choose another grade. */
export class GradeSelectionMenuDelegate {
  constructor(private readonly navigatorDelegate: NavigatorDelegate) {}

  show(currentGrade: Grade, onSelect: (grade: Grade) => void): void {
    const items = Object.values(Grade).map((grade) => {
      const onPress = () => {
        // Also runs when the current grade is pressed again, so the callback must cope with a
        // grade that does not change.
        onSelect(grade);
        this.navigatorDelegate.dismissLightBox();
      };
      const testID = getGradeTestID(grade);
      return [grade, { testID, text: getGradeName(grade), onPress }] as const;
    });
    this.navigatorDelegate.showSelectionMenu({
      title: delegateStrings.select,
      desc: strings.Grade,
      items: new Map(items),
      selectedIds: [currentGrade],
    });
  }
}
