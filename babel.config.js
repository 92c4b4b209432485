// The toolkit's heavy parts run when they are first used. On phones it sees to that itself.
const lazyImports = ["Animated", "FlatList"].map((part) => `react-native-web/dist/exports/${part}`);

module.exports = (api) => {
  const isTest = api.env("test");
  // The test runner cannot load a module later, as the app does with its pages.
  const plugins = isTest ? ["@babel/plugin-transform-dynamic-import"] : [];
  return { presets: [["babel-preset-expo", { web: { lazyImports } }]], plugins };
};
