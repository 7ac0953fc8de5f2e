/*
 * Puts the details of a definition on a card, passing all its props through.
 */
import type { ComponentProps } from "react";
import { Card } from "@/ui-framework/controls/Card";
import { DefinitionDetails } from "./DefinitionDetails";

export const DefinitionCard = (props: ComponentProps<typeof DefinitionDetails>) => (
  <Card>
    <DefinitionDetails {...props} />
  </Card>
);
