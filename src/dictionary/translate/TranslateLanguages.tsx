import { observer } from "mobx-react-lite";
import { type ReactNode, useState } from "react";
import { LanguageSheet } from "./LanguageSheet";
import { TranslateLanguageBar } from "./TranslateLanguageBar";
import type { TranslateLightBoxDelegate } from "./TranslateLightBoxDelegate";

interface Props {
  screenDelegate: TranslateLightBoxDelegate;
  /** Draws the screen with the bar in its place. The list of languages opens over all of it. */
  children(bar: ReactNode): ReactNode;
}

/** The two languages of a translation, and the choice of others. */
export const TranslateLanguages = observer(function TranslateLanguages(props: Props) {
  const { screenDelegate, children } = props;
  const [side, setSide] = useState<"from" | "to" | null>(null);
  const [from, to] = screenDelegate.languages;
  return (
    <>
      {children(
        <TranslateLanguageBar
          from={from}
          to={to}
          onFrom={() => setSide("from")}
          onTo={() => setSide("to")}
          onSwap={screenDelegate.swapLanguages}
        />,
      )}
      {side ? (
        <LanguageSheet side={side} screenDelegate={screenDelegate} close={() => setSide(null)} />
      ) : null}
    </>
  );
});
