// A pass tells in its name for which ages it is: "Carte membre enfant (3-11 ans)".

function agesIn(passName: string) {
  const ages = passName.match(/\(([^)]*)\)/)?.[1].match(/\d+/g) ?? [];
  return ages.map(Number);
}

function yearsAgo(years: number, now: Date) {
  const then = new Date(now);
  then.setFullYear(now.getFullYear() - years);
  // A year without 29 February has made it 1 March.
  if (then.getDate() !== now.getDate()) then.setDate(0);
  return then;
}

/** Who was born at this moment or later is too young. */
export function getMinDateFromPassName(passName: string, now: Date) {
  const [youngest] = agesIn(passName);
  return youngest === undefined ? undefined : yearsAgo(youngest, now);
}

/** Who was born at this moment or earlier is too old. */
export function getMaxDateFromPassName(passName: string, now: Date) {
  const [, oldest] = agesIn(passName);
  return oldest === undefined ? undefined : yearsAgo(oldest + 1, now);
}

export function isOfAge(birthDate: Date, passName: string, now: Date) {
  const tooYoung = getMinDateFromPassName(passName, now);
  const tooOld = getMaxDateFromPassName(passName, now);
  return (!tooYoung || birthDate < tooYoung) && (!tooOld || birthDate > tooOld);
}
