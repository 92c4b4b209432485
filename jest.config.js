// Packages written as modules, which the test runner must translate like our own files.
const modules = [
  "(jest-)?react-native",
  "@react-native(-community)?",
  "@react-native-google-signin/.*",
  "expo(nent)?",
  "expo-.*",
  "@expo(nent)?/.*",
  "@expo-google-fonts/.*",
  "@fontsource/.*",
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
const untranslated = `/node_modules/(?!(${modules.join("|")})/)`;

// The park's own time: dates that slip by an hour must not pass on a machine in another zone.
process.env.TZ = "Europe/Brussels";
// Keeps Node's own fetch in the checks of the phones: theirs needs a phone.
process.env.EXPO_PUBLIC_USE_RN_FETCH = "1";
// The workers inherit these. Left alone, each grows to a gigabyte, which it cannot give back in time at its end.
process.execArgv.push("--heap-growing-percent=25", `--require=${require.resolve("./scripts/endWorker.cjs")}`);

/** The app as one platform gets it: each has files of its own. */
function platform(name) {
  const { transform } = require(`jest-expo/${name}/jest-preset`);
  const [translator, { caller }] = transform["\\.[jt]sx?$"];
  // The engine of the phones needs less translated, which saves time.
  const script = [translator, { caller: name === "web" ? caller : { ...caller, engine: "hermes" } }];
  const asset = Object.entries(transform).find(([files]) => files.includes("ttf"))?.[1];
  return {
    preset: `jest-expo/${name}`,
    transform: { ...transform, "\\.[jt]sx?$": script, "\\.mjs$": script, "\\.woff2$": asset },
    transformIgnorePatterns: [untranslated],
  };
}

const phone = {
  setupFiles: ["<rootDir>/phones/standIns.ts"],
  testMatch: ["<rootDir>/phones/*.test.tsx"],
  // The last two are long, and run as they come.
  transformIgnorePatterns: [untranslated, "/react-native-svg/lib/commonjs/", "/Renderer/implementations/"],
  moduleNameMapper: {
    "^(barcode-detector|lottie-web|ol|react-dom|react-native-web)(/.*)?$": "<rootDir>/phones/browserOnly.ts",
    // As the bundler takes it: in the other form its worklets carry the whole toolkit with them.
    "^@gorhom/bottom-sheet$": "@gorhom/bottom-sheet/src",
  },
};

/** @type {import("jest").Config} */
module.exports = {
  // A run that translates everything for the first time keeps the machine busy.
  testTimeout: 30_000,
  // More are no faster, and have more memory to give back in the half second of their end.
  maxWorkers: "50%",
  projects: [
    {
      ...platform("web"),
      setupFiles: ["<rootDir>/jest.setup.js"],
      testMatch: ["**/*.test.{ts,tsx}"],
      testPathIgnorePatterns: ["/node_modules/", "<rootDir>/e2e/", "<rootDir>/phones/"],
    },
    { ...platform("ios"), ...phone },
    { ...platform("android"), ...phone },
  ],
};
