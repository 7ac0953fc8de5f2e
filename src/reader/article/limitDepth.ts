/** Far more than real articles have. */
const DEEPEST = 100;

/**
 * Leaves only the innermost elements and texts of what is nested deeper. The time in which an article is found grows with the
 * cube of the depth, so that a small page could hold up the app for minutes.
 */
export function limitDepth(root: Element): void {
  let depth = 0;
  let node: Node = root;
  do {
    if (depth === DEEPEST) flatten(node as Element);
    else if (node.firstChild) {
      node = node.firstChild;
      depth += 1;
      continue;
    }
    while (node !== root && !node.nextSibling) {
      node = node.parentNode!;
      depth -= 1;
    }
    if (node !== root) node = node.nextSibling!;
  } while (node !== root);
}

function flatten(element: Element): void {
  if (!element.firstElementChild) return;
  const leaves: ChildNode[] = [];
  let node: Node = element.firstChild!;
  while (node !== element) {
    if ((node as Partial<Element>).firstElementChild) {
      node = node.firstChild!;
      continue;
    }
    leaves.push(node as ChildNode);
    while (node !== element && !node.nextSibling) node = node.parentNode!;
    if (node !== element) node = node.nextSibling!;
  }
  element.replaceChildren();
  // The words of two blocks must not become one.
  for (const leaf of leaves) element.append(leaf, " ");
}
