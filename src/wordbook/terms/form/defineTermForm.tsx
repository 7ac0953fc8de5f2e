/*
 * Turns the parts in which term forms differ into a full screen definition and adds what they
 * share. Mounting starts the swipe rule and the keeping of the draft, going back runs through the
 * delegate's leave(), and unmounting drops the draft. The view puts the caller's form into
 * VocabularyFormScreen with the delegate's preview.
 */
import type { ReactElement } from "react";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { OpenScreen, ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import type { ObservableTopBar } from "@/ui-framework/models/ObservableTopBar";
import { allowSwipeWhileUnchanged } from "./allowSwipeWhileUnchanged";
import type { ObservableAddEditVocabularyScreen } from "./ObservableAddEditVocabularyScreen";
import type { ObservableVocabularyFormState } from "./ObservableVocabularyFormState";
import { termDraft } from "./termDraft";
import type { VocabularyFormDelegate } from "./VocabularyFormDelegate";
import { VocabularyFormScreen } from "./VocabularyFormScreen";

/**
 * The view passes createPreview on without its object, so an implementation that uses this must be
 * bound, for example as an arrow property.
 */
type FormDelegate = Pick<VocabularyFormDelegate, "leave"> & { createPreview(): ObservableVocabulary };

type Model = ObservableAddEditVocabularyScreen;

interface TermForm<Name extends ScreenName, Delegate> {
  name: Name;
  topBarID: string;
  testID: string;
  model(screen: ScreenTools<ParamsOf<Name>>): Model;
  delegate(screen: OpenScreen<ParamsOf<Name>, Model, undefined>): Delegate;
  /**
   * NoInfer leaves the Delegate type to be inferred from what delegate returns; topBar and form
   * are only checked against it.
   */
  topBar(screen: NoInfer<OpenScreen<ParamsOf<Name>, Model, Delegate>>): ObservableTopBar;
  form(form: ObservableVocabularyFormState, screenDelegate: NoInfer<Delegate>): ReactElement;
}

/** A screen on which a term is written. What was typed is asked about before it is left, and outlives a reload. */
export const defineTermForm = <Name extends ScreenName, Delegate extends FormDelegate>({
  testID,
  form,
  ...definition
}: TermForm<Name, Delegate>) =>
  defineScreen<Name, Model, Delegate>({
    ...definition,
    onMount: (screen) => {
      // The swipe reaction is in place before a stored draft can arrive, so a restored draft that
      // makes isChanged true turns the swipe off.
      allowSwipeWhileUnchanged(screen);
      // Not awaited: the screen mounts while the draft is still being read.
      void termDraft.keep(screen);
    },
    // A reload ends the page without unmounting, so the stored draft is still there at the next
    // mount.
    onUnmount: (screen) => termDraft.drop(screen),
    onBack: ({ screenDelegate }) => {
      screenDelegate.leave();
      return true;
    },
    view: ({ observableScreen, screenDelegate }) => (
      <VocabularyFormScreen
        testID={testID}
        observableScreen={observableScreen}
        createPreview={screenDelegate.createPreview}
      >
        {form(observableScreen.vocabularyFormState, screenDelegate)}
      </VocabularyFormScreen>
    ),
  });
