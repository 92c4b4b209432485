export class TimerHelper {
  /** 125 gives "2:05". A countdown that has run out stays at "0:00". */
  static changeSecondsInTimer(seconds: number) {
    const left = Math.max(seconds || 0, 0);
    return `${Math.floor(left / 60)}:${String(left % 60).padStart(2, "0")}`;
  }
}
