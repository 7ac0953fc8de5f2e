/*
 * Turns the flat groups of a word family into a tree and draws it with connecting lines. The tree
 * is grown first, with each word placed once, then the root is drawn and the branches draw
 * themselves recursively below it. One draw function, made in the outer component, serves root and
 * branches alike, so marking, labels and the lookup on press are the same at every depth.
 */
import Feather from "@expo/vector-icons/Feather";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { compareText } from "@/core/text/compareText";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { WordFamily } from "../documents/DictionaryDocument";
import { useShowGlobalTrans } from "../views/useShowGlobalTrans";
import type { FormLabel } from "./convertToGrammarData";
import { getFormName } from "./getFormName";

interface FamilyNode {
  word: string;
  children: FamilyNode[];
}

/** Nothing for a family without members. A word that leads back to itself is drawn once. */
export function growFamilyTree({ _id, members, groups }: WordFamily): FamilyNode | null {
  if (members.length === 0) return null;
  // The root counts as seen from the start, so it can never turn up again as its own descendant.
  const seen = new Set([_id]);
  const grow = (word: string): FamilyNode => {
    // The own-property check keeps a word such as "constructor" from finding an inherited member.
    // Set.add returns the set, which is truthy, so the filter lets a new word through and records
    // it in one go.
    const derived = (Object.hasOwn(groups, word) ? (groups[word] ?? []) : []).filter(
      ({ word: next }) => !seen.has(next) && seen.add(next),
    );
    // The filter has finished before any child grows, so a word stays with the parent that claims
    // it first. If a leads to b and c, and b also leads to c, then c stands under a and b gets no
    // children. As no word is claimed twice, the recursion ends even on circular groups.
    return { word, children: derived.map(({ word: next }) => grow(next)) };
  };
  return grow(_id);
}

interface Props {
  text: string;
  family: WordFamily;
  /**
   * Keyed by the spelling of the form, so "went" may lead to "Past".
   */
  labels: ReadonlyMap<string, FormLabel>;
}

/** The words made from the same one. The looked-up word is marked, the others can be looked up. */
export function SiblingTree({ text, family, labels }: Props) {
  const showGlobalTrans = useShowGlobalTrans();
  const { success, text: idle, note, quiet, tint, textOnTint } = usePalette();
  const root = growFamilyTree(family);
  const draw = (node: FamilyNode) => {
    const { word } = node;
    // The root is told apart by identity, not by spelling, and never gets a label. Other words are
    // found only by their exact spelling.
    const label = node !== root && labels.get(word);
    const isLookedUp = compareText(word, text);
    // The root has the branch sign even if no group leads on from it.
    const hasChildren = node === root || node.children.length > 0;
    return (
      <Touchable
        disabled={isLookedUp}
        style={[styles.word, { backgroundColor: isLookedUp ? tint : quiet }]}
        onPress={({ nativeEvent: { pageX: x, pageY: y } }) =>
          showGlobalTrans({ content: word, context: word, x, y, charHeight: 32 })
        }
      >
        {hasChildren ? <Feather name="git-branch" size={14} color={isLookedUp ? success : note} /> : null}
        <DefaultText kind="label" style={[styles.text, { color: isLookedUp ? textOnTint : idle }]}>
          {label ? `${word} (${getFormName(label)})` : word}
        </DefaultText>
        {isLookedUp ? <Feather name="check" size={14} color={success} /> : null}
      </Touchable>
    );
  };
  // A family without members gives no root, and then nothing is drawn.
  return root ? (
    <View style={styles.tree}>
      {draw(root)}
      <Branches nodes={root.children} draw={draw} />
    </View>
  ) : null;
}

interface BranchesProps {
  nodes: readonly FamilyNode[];
  draw(node: FamilyNode): ReactNode;
}

function Branches({ nodes, draw }: BranchesProps) {
  const { decoration } = usePalette();
  const line = { borderColor: decoration };
  // The word can serve as the key because the tree holds each word only once.
  return nodes.map((node, index) => (
    <View key={node.word} style={styles.branch}>
      {/* The line ends at the last child, and does not run on beside its own. */}
      <View style={[styles.trunk, line, index === nodes.length - 1 ? styles.end : undefined]} />
      <View style={[styles.twig, line]} />
      {draw(node)}
      <Branches nodes={node.children} draw={draw} />
    </View>
  ));
}

/**
 * Where a line meets the word: the branch's top padding of 14 plus half of the word's minimum
 * height of 32. Change it along with either of those.
 */
const MIDDLE = 30;

/**
 * The twig starts at 18 and is 30 wide, so it ends at 48, just where the left padding lets the
 * word begin.
 */
const styles = StyleSheet.create({
  tree: { alignItems: "flex-start", paddingTop: 8 },
  branch: { maxWidth: "100%", alignItems: "flex-start", paddingLeft: 48, paddingTop: 14 },
  trunk: { position: "absolute", left: 18, top: 0, bottom: 0, borderLeftWidth: 1 },
  end: { bottom: undefined, height: MIDDLE },
  twig: { position: "absolute", left: 18, top: MIDDLE, width: 30, borderTopWidth: 1 },
  word: {
    // Its reach lies over the branches below.
    zIndex: 1,
    maxWidth: "100%",
    minHeight: 32,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    borderRadius: 16,
    paddingHorizontal: 12,
  },
  text: { flexShrink: 1 },
});
