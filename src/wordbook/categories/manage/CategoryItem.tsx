/*
 * Draws one card with the cover, name, term count and due rows of a book, and gives it two ways to
 * behave. Normally a press opens the book, a long press starts selecting and a button opens its
 * menu; while the learner selects, the button goes and the card toggles the book instead. The
 * selection is read from the shared list state and changed through the screen delegate, so the
 * card keeps nothing itself and, as a mobx observer, renders again when that state changes.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { nameWordBook } from "@/core/strings/nameWordBook";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import { Card } from "@/ui-framework/controls/Card";
import { ChoiceMark } from "@/ui-framework/controls/ChoiceMark";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BookCover } from "../../library/BookCover";
import { countTerms } from "../../library/countTerms";
import type { ObservableCategoryListState } from "../../library/ObservableCategoryListState";
import { categoryStrings } from "../categoryStrings";
import { DueRows } from "./DueRows";
import type { ManageScreenDelegate } from "./ManageScreenDelegate";

interface Props {
  maxWidth: number;
  category: ObservableCategory;
  isClipBank: boolean;
  state: ObservableCategoryListState;
  screenDelegate: ManageScreenDelegate;
}

/** A word book or clip book of the full list. */
export const CategoryItem = observer(function CategoryItem(props: Props) {
  const { category, isClipBank, screenDelegate } = props;
  const { categoryName, categoryImage, totalCount } = category;
  const palette = usePalette();
  const { state } = props;
  const isSelecting = state.isSelectionModeOn.get();
  // Looks the book up by the same key that toggling uses, not by object, so a book that was read
  // anew as another object can keep its mark.
  const isSelected = isSelecting && state.selection.has(state.getKey(category));
  // Names what a press would do: a selected book called Travel gets
  // `UNSELECT_BTN_BY_CATEGORY_NAME_Travel`. The ids use the stored name, not the one that
  // `nameWordBook` makes for display.
  const selectId = isSelected ? "UNSELECT_BTN_BY_CATEGORY_NAME" : "SELECT_BTN_BY_CATEGORY_NAME";
  // Serves the long press too. Outside selection mode it turns the mode on and selects this book
  // in one step, because `toggleSelection` does both.
  const toggle = () => screenDelegate.selection.toggleSelection(category);
  // Placed below either bare or inside a `Touchable`. As the parent differs, React mounts the rows
  // anew when the mode switches, and state held inside them would be lost.
  const due = <DueRows category={category} isSelecting={isSelecting} screenDelegate={screenDelegate} />;
  return (
    <Card
      style={[
        styles.card,
        { maxWidth: props.maxWidth },
        isSelected ? { backgroundColor: palette.tint } : undefined,
      ]}
    >
      <View style={styles.header}>
        <Touchable
          testID={`${isSelecting ? selectId : "VIEW_DETAIL_BTN_BY_CATEGORY_NAME"}_${categoryName}`}
          role={isSelecting ? "checkbox" : "button"}
          aria-checked={isSelecting ? isSelected : undefined}
          style={styles.main}
          onPress={isSelecting ? toggle : () => screenDelegate.showCategoryDetail(category)}
          onLongPress={toggle}
        >
          <BookCover image={categoryImage} name={categoryName} width={56} height={56} />
          <View style={styles.texts}>
            <DefaultText kind="listTitle" numberOfLines={2} style={{ color: palette.text }}>
              {nameWordBook(categoryName)}
            </DefaultText>
            <DefaultText kind="note" style={{ color: palette.note }}>
              {countTerms(totalCount, isClipBank)}
            </DefaultText>
          </View>
          {isSelecting ? <ChoiceMark role="checkbox" isSelected={isSelected} /> : null}
        </Touchable>
        {isSelecting ? null : (
          <IconButton
            testID={`SHOW_ACTION_MENU_BTN_BY_CATEGORY_NAME_${categoryName}`}
            icon="more-vertical"
            label={formatString(categoryStrings.optionsOf, nameWordBook(categoryName))}
            onPress={() => screenDelegate.showCategoryActionMenu(category)}
          />
        )}
      </View>
      {isSelecting ? (
        // The rest of the card selects as well. Keys and screen readers have its upper part for that.
        <Touchable aria-hidden tabIndex={-1} role="none" style={styles.rest} onPress={toggle}>
          {due}
        </Touchable>
      ) : (
        due
      )}
    </Card>
  );
});

/**
 * The negative margin moves the menu button into the card's padding of 12, which leaves 4 to the
 * edge. It applies while selecting as well, so the mark ends at the same place.
 */
const styles = StyleSheet.create({
  card: { flex: 1, gap: 4, padding: 12 },
  header: { flexDirection: "row", alignItems: "center", marginRight: -8 },
  main: { flex: 1, flexDirection: "row", alignItems: "center", gap: 12, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
  rest: { gap: 4, borderRadius: 8 },
});
