/*
 * Lists word books with their counts of due and new words for one skill, and reports the name of
 * the one picked. The opener supplies the books as a map, whose insertion order is the order of
 * the rows. A last row stands for all books together and is reported as undefined instead of a
 * name.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { formatString } from "@/core/strings/formatString";
import { nameWordBook } from "@/core/strings/nameWordBook";
import { strings } from "@/core/strings/strings";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import { skillTable } from "@/state/terms/skillTable";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { boxStrings } from "../boxStrings";
import { LightBoxContainerWithTitle } from "../LightBoxContainerWithTitle";
import { ChooseItem } from "./ChooseItem";

interface ChooseWordBookParams {
  /** Those with words to review, by name. */
  categories: ReadonlyMap<string, ObservableCategory>;
  typeSkill: TypeSkillGame;
  /** Without a name: all word books. */
  onClick(categoryName?: string): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.CHOOSE_WORD_BOOK_LIGHT_BOX_SCREEN]: ChooseWordBookParams;
  }
}

/** The word books that still have something to review. */
export const ChooseWordbookLightBoxContainer = defineLightBox({
  name: ScreenName.CHOOSE_WORD_BOOK_LIGHT_BOX_SCREEN,
  view: (screen) => {
    const { navigatorDelegate, passedProps } = screen;
    const { categories, typeSkill, onClick } = passedProps;
    const close = () => navigatorDelegate.dismissLightBox();
    // Calling this during render only builds the handler; closing and reporting wait for the
    // press.
    const choose = (name?: string) => () => {
      close();
      onClick(name);
    };
    // The row for all books appears from two books on, since with a single one it would repeat the
    // same choice.
    return (
      <LightBoxContainerWithTitle
        {...screen}
        testID="CHOOSE_WORD_BOOK_LIGHT_BOX"
        title={strings.Choose_wordbook}
        hasCross
        onClose={close}
      >
        {[...categories].map(([name, category]) => {
          // skillTable names the field that holds this skill's counts. A missing field or number
          // counts as 0: with only 3 due words the note reads "3 due · 0 new" and is urgent, with
          // only 5 new ones it reads "0 due · 5 new" and is not.
          const { due = 0, new: added = 0 } = category[skillTable[typeSkill].counts] ?? {};
          return (
            <ChooseItem
              key={name}
              name={nameWordBook(name)}
              note={formatString(boxStrings.dueAndNew, due, added)}
              isUrgent={due > 0}
              onClick={choose(name)}
            />
          );
        })}
        {categories.size > 1 ? <ChooseItem name={strings.All_categories} onClick={choose()} /> : null}
      </LightBoxContainerWithTitle>
    );
  },
});
