/*
 * Installs, builds and then runs the demo back end, which gets its port through PORT.
 */
import { buildDemo, findPort, installPackages, run, tool } from "./setup.mjs";

const PORT = await findPort();
installPackages();
buildDemo();
run(tool("tsx"), ["demo/server/index.ts"], { PORT });
