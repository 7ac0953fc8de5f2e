/*
 * Draws a word family as a scrolling tree in which every word but the looked-up one opens a lookup
 * where it was pressed. The tab mounts the tree only when there is a family, growFamilyTree gives
 * the nodes, and the branches repeat themselves for each level. The theme is handed down as a prop
 * through all levels, since the line colour is taken from it directly.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { showGlobalTrans } from "@/ui-framework/root/showGlobalTrans";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { WordFamily } from "../documents/DictionaryDocument";
import type { DictionaryTabProps } from "../sheet/DictionaryTabProps";
import { FamilyWord } from "./FamilyWord";
import { type FamilyNode, growFamilyTree } from "./growFamilyTree";

/** The words made from the same one, as a tree. The looked-up word is marked, the others can be looked up. */
export function WordFamilyTab({ theme, text, family }: DictionaryTabProps) {
  return (
    <ScrollView testID="WORD_FAMILY_TREE" contentContainerStyle={styles.content}>
      {family ? <Tree theme={theme} text={text} family={family} /> : null}
    </ScrollView>
  );
}

function Tree({ theme, text, family }: { theme: Theme; text: string; family: WordFamily }) {
  // Null for a family without members, which leaves the scroll view empty.
  const root = growFamilyTree(family);
  // Closes over the root and the looked-up text, so the branches need to know neither. The mark
  // depends on an exact match of spelling, capitals included.
  const draw = (node: FamilyNode) => (
    <FamilyWord
      theme={theme}
      text={node.word}
      active={node.word === text}
      hasChildren={node === root || node.children.length > 0}
      onPress={({ nativeEvent: { pageX: x, pageY: y } }) =>
        showGlobalTrans({ content: node.word, context: node.word, x, y, charHeight: 32 })
      }
    />
  );
  return root ? (
    <>
      {draw(root)}
      <Branches theme={theme} nodes={root.children} draw={draw} />
    </>
  ) : null;
}

interface BranchesProps {
  theme: Theme;
  nodes: readonly FamilyNode[];
  draw(node: FamilyNode): ReactNode;
}

/**
 * Calls itself with the children of each node and ends by itself, as an empty list maps to
 * nothing.
 */
function Branches({ theme, nodes, draw }: BranchesProps) {
  const line = { borderColor: getPalette(theme).decoration };
  return nodes.map((node, index) => (
    <View key={node.word} style={styles.branch}>
      {/* The line ends at the last child, and does not run on beside its own. */}
      <View style={[styles.trunk, line, index === nodes.length - 1 ? styles.end : undefined]} />
      <View style={[styles.twig, line]} />
      {draw(node)}
      <Branches theme={theme} nodes={node.children} draw={draw} />
    </View>
  ));
}

/**
 * The top padding of 14 plus 16, half of the 32 that is passed as the height of a word, so the
 * twig meets the word at its middle.
 */
const MIDDLE = 30;

/**
 * The trunk spans the whole branch, its children included, to reach the next sibling. The last one
 * trades its bottom edge for a fixed height and so stops at the twig.
 */
const styles = StyleSheet.create({
  content: { alignItems: "flex-start", paddingHorizontal: 16, paddingVertical: 16 },
  branch: { alignItems: "flex-start", paddingLeft: 48, paddingTop: 14 },
  trunk: { position: "absolute", left: 18, top: 0, bottom: 0, borderLeftWidth: 1 },
  end: { bottom: undefined, height: MIDDLE },
  twig: { position: "absolute", left: 18, top: MIDDLE, width: 30, borderTopWidth: 1 },
});
