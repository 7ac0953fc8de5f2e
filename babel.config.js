module.exports = (api) => {
  api.cache(true);
  return {
    presets: [["babel-preset-expo", { decorators: false }]],
    plugins: [["@babel/plugin-proposal-decorators", { version: "2023-11" }]],
    // Jest runs CommonJS, which cannot load a module later by itself.
    env: { test: { plugins: ["@babel/plugin-transform-dynamic-import"] } },
  };
};
