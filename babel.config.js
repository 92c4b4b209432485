module.exports = (api) => {
  const isTest = api.env("test");
  // The test runner cannot load a module later, as the app does with its pages.
  const plugins = isTest ? ["@babel/plugin-transform-dynamic-import"] : [];
  return { presets: ["babel-preset-expo"], plugins };
};
