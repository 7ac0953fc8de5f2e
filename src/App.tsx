import { hiddenViews } from "./features";
import { AppRoot } from "./ui-framework/root/AppRoot";

/** The app with all that runs behind its screens. */
export function App() {
  return <AppRoot hiddenViews={hiddenViews} />;
}
