// First: opening the databases takes longest.
import "./src/platform/database";

import { registerRootComponent } from "expo";
import { App } from "./src/App";
import { start } from "./src/start";

start();
registerRootComponent(App);
