// Jest gives a worker half a second to end, and Node needs longer to take a large heap apart piece by piece.
// "beforeExit" comes only when nothing is running any more: a timer or socket that stays is still reported.
process.once("beforeExit", () => process.exit());
