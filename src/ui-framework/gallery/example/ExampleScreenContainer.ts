/*
 * Assembles the example screen from its name, styles, title, factory, model, delegate and view.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "../../containers/defineScreen";
import { ExampleScreen } from "./ExampleScreen";
import { ExampleScreenFactory } from "./ExampleScreenFactory";
import { ExampleScreenStyle } from "./exampleScreenStyles";
import { ObservableExampleScreen } from "./ObservableExampleScreen";

export const ExampleScreenContainer = defineScreen({
  name: ScreenName.EXAMPLE_SCREEN,
  styles: ExampleScreenStyle,
  title: "title_achievementChart",
  factory: ExampleScreenFactory,
  model: ({ componentId }) => new ObservableExampleScreen(componentId, ScreenName.EXAMPLE_SCREEN),
  // The delegate is built from the model made above, so the view and the delegate work on the same
  // observable state.
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: ExampleScreen,
});
