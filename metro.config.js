const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

config.resolver.assetExts.push("wasm", "woff2");

// A module runs when the first of its names is used, not when a file that imports it does: the start would
// otherwise wait for every page and helper that the floors' indexes name.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// The EXPO_PUBLIC_ settings are written into each file when it is transformed, and the bundler's
// cache does not know them: a build with other settings must not find the files of this one.
config.cacheVersion = Object.keys(process.env)
  .filter((name) => name.startsWith("EXPO_PUBLIC_"))
  .sort()
  .map((name) => `${name}=${process.env[name]}`)
  .join("&");

module.exports = config;
