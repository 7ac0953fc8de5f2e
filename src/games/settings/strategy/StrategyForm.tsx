/*
 * Lists the strategies as sections of a settings page, of which at most one is open. The choice
 * belongs to the caller and comes back through selected, while the open section is state of the
 * form.
 */
import { useState } from "react";
import type { ReviewStrategy } from "@/core/enums/ReviewStrategy";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import type { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { StrategySection } from "./StrategySection";

interface Props {
  testID: string;
  screen: ObservableScreen;
  strategies: readonly ReviewStrategy[];
  selected: ReviewStrategy;
  select(strategy: ReviewStrategy): void;
}

/** The strategies to choose from. The chosen one is explained first. */
export function StrategyForm({ testID, screen, strategies, selected, select }: Props) {
  // The selection is used only for the first render. Choosing another strategy later does not open
  // or close a section.
  const [open, setOpen] = useState<ReviewStrategy | undefined>(selected);
  return (
    <SettingsPage testID={testID} observableScreen={screen}>
      {strategies.map((strategy) => (
        <StrategySection
          key={strategy}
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
