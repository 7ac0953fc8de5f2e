import { useState } from "react";
import type { ReviewStrategy } from "@/core/enums/ReviewStrategy";
import type { Theme } from "@/core/enums/Theme";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import type { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { StrategySection } from "./StrategySection";

interface Props {
  testID: string;
  theme: Theme;
  screen: ObservableScreen;
  strategies: readonly ReviewStrategy[];
  selected: ReviewStrategy;
  select(strategy: ReviewStrategy): void;
}

/** The strategies to choose from. The chosen one is explained first. */
export function StrategyForm({ testID, theme, screen, strategies, selected, select }: Props) {
  const [open, setOpen] = useState<ReviewStrategy | undefined>(selected);
  return (
    <SettingsPage testID={testID} theme={theme} observableScreen={screen}>
      {strategies.map((strategy) => (
        <StrategySection
          key={strategy}
          theme={theme}
          strategy={strategy}
          isSelected={strategy === selected}
          isOpen={strategy === open}
          toggle={() => setOpen(strategy === open ? undefined : strategy)}
          select={select}
        />
      ))}
    </SettingsPage>
  );
}
