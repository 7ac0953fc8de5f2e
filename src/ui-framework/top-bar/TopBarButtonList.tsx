/*
 * Draws the buttons on one side of a bar and notices when the set of visible ones changes. Each
 * button observes its own model, while the list compares visible test IDs between renders to
 * decide when to mount a new TouchRest.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { strings } from "@/core/strings/strings";
import { TouchRest } from "../controls/TouchRest";
import type { ObservableTopBarButton, TopBarButtons } from "../models/ObservableTopBarButton";
import { BACK_ICON } from "./BackButton";
import { BarButton } from "./BarButton";

export const TopBarButtonList = observer(function TopBarButtonList({ buttons }: { buttons: TopBarButtons }) {
  const list = Array.isArray(buttons) ? buttons : buttons ? [buttons] : [];
  // Hidden buttons leave an empty slot: A shown and B hidden gives "A,", and the reverse gives
  // ",B".
  const inView = list.map(({ testID, inVisible }) => (inVisible ? "" : testID)).join();
  const [seen, setSeen] = useState({ inView, changes: 0 });
  // Setting state while rendering makes React render again at once; the comparison ends the loop.
  // The first render counts no change, and each later count is a new key that remounts TouchRest.
  if (seen.inView !== inView) setSeen({ inView, changes: seen.changes + 1 });
  return (
    <>
      {list.map((button) => (
        <TopBarButton key={button.testID} button={button} />
      ))}
      {/* A button that takes the place of the pressed one. */}
      {seen.changes > 0 ? <TouchRest key={seen.changes} /> : null}
    </>
  );
});

const TopBarButton = observer(function TopBarButton({ button }: { button: ObservableTopBarButton }) {
  const { testID, text, icon, label, color, disabled, inVisible } = button;
  if (inVisible) return null;
  return (
    <BarButton
      testID={testID}
      icon={icon}
      text={text}
      label={label ?? text ?? (icon === BACK_ICON ? strings.Back : icon?.replaceAll("-", " "))}
      color={color}
      disabled={disabled}
      onPress={() => button.onPress()}
    />
  );
});
