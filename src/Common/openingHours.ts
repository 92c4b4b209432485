import type { OpeningHour } from "../Services/records";

const withoutSeconds = (hour?: string | null) => hour?.slice(0, -3);

/** "De 10:00 à 17:00 : note ", or "A 14:00 " for a slot without an end. One without a start has its note alone. */
export function hoursText({ StartHour, EndHour, Info }: OpeningHour, translate: (key: string) => unknown) {
  const start = withoutSeconds(StartHour);
  const end = withoutSeconds(EndHour);
  if (!start) return Info?.Text ?? "";
  if (!end || end === "00:00") return `${translate("list.hour.at")} ${start} `;
  const note = Info?.Text ? ` : ${Info.Text} ` : "";
  return `${translate("list.hour.from")} ${start} ${translate("list.hour.to")} ${end}${note}`;
}
