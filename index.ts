import "./src/run";
