/*
 * Checks how an application hands out its managers: a lazily registered one is made once, the
 * later registration wins whichever way it was made, and after a reset a key finds nothing.
 */
import { Application } from "./Application";
import type { Key } from "./Managers";

/**
 * The cast gives a plain string the type of its manager, so that `resolve(KEEPER).name` compiles.
 */
const KEEPER = "KEEPER" as Key<{ name: string }>;

test("a manager registered lazily is made once, when it is first asked for", () => {
  const application = new Application({});
  const make = jest.fn(() => ({ name: "Ada" }));
  application.registerLazily(KEEPER, make);
  expect(make).not.toHaveBeenCalled();
  expect(application.resolve(KEEPER)).toBe(application.resolve(KEEPER));
  expect(make).toHaveBeenCalledTimes(1);
});

test("of both ways to register, the later one holds, until a reset", () => {
  const application = new Application({});
  application.register(KEEPER, { name: "first" });
  application.registerLazily(KEEPER, () => ({ name: "second" }));
  expect(application.resolve(KEEPER).name).toBe("second");
  application.registerLazily(KEEPER, () => ({ name: "third" }));
  application.register(KEEPER, { name: "fourth" });
  expect(application.resolve(KEEPER).name).toBe("fourth");
  application.reset();
  expect(() => application.resolve(KEEPER)).toThrow("KEEPER");
});
