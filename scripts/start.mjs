import { buildDemo, installPackages, run, tool } from "./setup.mjs";

installPackages();
buildDemo();
run(tool("tsx"), ["demo/server/index.ts"]);
