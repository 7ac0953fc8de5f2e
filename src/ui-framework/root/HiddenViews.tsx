/*
 * Draws the views of the table in a box that is hidden and takes no touches. Each is loaded by
 * itself behind its own boundary, so one that fails leaves its neighbours standing.
 */
import { type ComponentType, lazy, Suspense, useState } from "react";
import { View } from "react-native";
import { FailureBoundary } from "../containers/FailureBoundary";
import { hiddenViewStyles } from "../utils/hiddenViewStyles";
import type { HiddenViewTable } from "./HiddenViewTable";

export function HiddenViews({ table }: { table: HiddenViewTable }) {
  return (
    <View aria-hidden pointerEvents="none" style={hiddenViewStyles.container}>
      {Object.entries(table).map(([name, load]) => (
        <FailureBoundary key={name} name={name}>
          <HiddenView load={load} />
        </FailureBoundary>
      ))}
    </View>
  );
}

function HiddenView({ load }: { load(): Promise<ComponentType> }) {
  // The lazy component is kept in state. Made anew in each render, it would be another type, and
  // the view would load and mount again.
  const [Loaded] = useState(() => lazy(async () => ({ default: await load() })));
  return (
    <Suspense fallback={null}>
      <Loaded />
    </Suspense>
  );
}
