// Shows a text, and nothing else, with all that the app is built on: the fastest start that the stack allows.
import "kysely";
import "redux";
import "redux-saga";
import "zod";
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { registerRootComponent } from "expo";
import { observable, runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { createElement } from "react";
import { Text } from "react-native";
import { database } from "../../src/platform/database";

/**
 * Empty until the query has answered, so the text on the screen also proves that the database
 * works.
 */
const text = observable.box("");
const Stack = createNativeStackNavigator();

/**
 * Reading the box while it renders is what makes the observer draw again when `readText` sets it.
 */
const Screen = observer(() => createElement(Text, { testID: "TEXT" }, text.get()));

async function readText() {
  const handle = database.createDatabase();
  await handle.open("empty");
  const { rows } = await handle.executeSql("SELECT 'Hello' AS text");
  runInAction(() => text.set(rows[0].text));
}

// Not awaited: the root is registered at once, and the first drawing need not wait for the
// database.
readText();
registerRootComponent(() =>
  createElement(
    NavigationContainer,
    null,
    createElement(Stack.Navigator, null, createElement(Stack.Screen, { name: "Empty", component: Screen })),
  ),
);
