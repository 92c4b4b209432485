const { transform } = require("jest-expo/web/jest-preset");

const asset = Object.entries(transform).find(([files]) => files.includes("ttf"))?.[1];

// Packages written as modules, which the test runner must translate like our own files.
const modules = [
  "(jest-)?react-native",
  "@react-native(-community)?",
  "expo(nent)?",
  "expo-.*",
  "@expo(nent)?/.*",
  "@expo-google-fonts/.*",
  "react-native-.*",
  "@gorhom/.*",
  "wouter",
  "regexparam",
  "mitt",
  "@noble/.*",
  "supercluster",
  "kdbush",
  "lucide-react-native",
  "@iconify-json/.*",
  "posthog-react-native",
  "@posthog/.*",
];

// The park's own time: dates that slip by an hour must not pass on a machine in another zone.
process.env.TZ = "Europe/Brussels";

/** @type {import("jest").Config} */
module.exports = {
  preset: "jest-expo/web",
  transform: { ...transform, "\\.mjs$": transform["\\.[jt]sx?$"], "\\.woff2$": asset },
  setupFiles: ["<rootDir>/jest.setup.js"],
  testMatch: ["**/*.test.{ts,tsx}"],
  testPathIgnorePatterns: ["/node_modules/", "<rootDir>/e2e/"],
  transformIgnorePatterns: [`/node_modules/(?!(${modules.join("|")})/)`],
};
