const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

config.resolver.assetExts.push("wasm", "woff2");

// The EXPO_PUBLIC_ settings are written into each file when it is transformed, and the bundler's
// cache does not know them: a build with other settings must not find the files of this one.
config.cacheVersion = Object.keys(process.env)
  .filter((name) => name.startsWith("EXPO_PUBLIC_"))
  .sort()
  .map((name) => `${name}=${process.env[name]}`)
  .join("&");

module.exports = config;
