/*
 * Gathers fresh starting values for a model of the game into one tuple, with empty lists for
 * shells, particles and arcs. The question and the ids are put in as the caller gave them.
 */
import { observable } from "mobx";
import { config } from "@/core/config/config";
import type { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreenLayout } from "@/ui-framework/models/ObservableScreenLayout";
import type { ObservableArc } from "./board/ObservableArc";
import type { ObservableShell } from "./board/ObservableShell";
import { ObservableAtomGameState } from "./models/ObservableAtomGameState";
import { ObservableAtomGameStats } from "./models/ObservableAtomGameStats";
import type { ObservableAtomQuestion } from "./models/ObservableAtomQuestion";
import { ObservableOrigin } from "./models/ObservableOrigin";
import type { ObservableParticle } from "./models/ObservableParticle";

const FIRST_MOVES = 10;

/** What the models of the game and of its tutorial start with. */
export function createAtomValues(
  question: ObservableAtomQuestion,
  noMoreVocabulary: boolean,
  componentId: string,
  screenName: ScreenName,
) {
  const { bottomOffset, outerShellDiameter, particleSize } = config.atom;
  // The origin and the tuple share this one layout. With two of them, a new screen size would not
  // reach the nucleus.
  const screenLayout = new ObservableScreenLayout(0, 0);
  // The places have a fixed order, and `as const` keeps the type of each. The lists are shallow:
  // MobX tracks which items they hold and does not convert the items.
  return [
    new ObservableAtomGameState(false, false, false),
    new ObservableAtomGameStats(FIRST_MOVES, 0, 0),
    noMoreVocabulary,
    question,
    new ObservableOrigin(screenLayout, bottomOffset, outerShellDiameter, particleSize),
    observable.array<ObservableShell>([], { deep: false }),
    observable.array<ObservableParticle>([], { deep: false }),
    observable.array<ObservableArc>([], { deep: false }),
    componentId,
    screenName,
    screenLayout,
  ] as const;
}
