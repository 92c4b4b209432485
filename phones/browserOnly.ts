// Throws on loading, so a phone check that reaches a browser's package fails.
throw new Error("Only a browser has what this import needs.");
