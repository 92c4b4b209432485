/*
 * Runs the clock behind the countdown ring: it counts elapsed time in state and, once the lifetime
 * is over, stops, shows loading and asks the props for the next one. Only an answer of true
 * restarts the count, from the times the props hold by then. Coming back to the foreground also
 * forces a renewal.
 */
import type { AppState } from "device/appState";
import { ContentViewModel } from "framework";
import type { CountdownRingProps, CountdownRingState, CountdownRingView } from "./CountdownRingView";

const TICK = 1000;

/** In percent. What has no lifetime is over. */
const shareGone = (time: number, lifetime: number) => (lifetime > 0 ? (time / lifetime) * 100 : Infinity);

export class CountdownRingViewModel extends ContentViewModel<CountdownRingProps, CountdownRingState> {
  private interval?: ReturnType<typeof setInterval>;

  constructor(view: CountdownRingView) {
    super(view);
    this.initialState(this.beginning());
  }

  componentDidMount() {
    if (this.state().percentage >= 100) this.reset();
    else this.setIntervalFunction();
  }

  componentWillUnmount() {
    this.clearMyInterval();
  }

  onBackground(state: AppState) {
    this.handleAppStateChange(state);
  }

  /** No timer runs while the app is away: nobody knows what is left of the code. */
  handleAppStateChange(state: AppState) {
    if (state === "active") this.reset();
  }

  reset() {
    this.clearMyInterval();
    this.setField({ percentage: 0, actualTime: 0, isLoading: true }, () => this.onFinish());
  }

  async onFinish() {
    const isRenewed = await this.props().onFinish();
    if (isRenewed && this.isMounted) this.setField(this.beginning(), () => this.setIntervalFunction());
  }

  /**
   * Clearing first keeps a single timer even when two renewals finish one after the other. Exactly
   * 100 percent is still drawn: with a lifetime of 60000 starting at 0, tick 60 shows 100 and tick
   * 61 resets.
   */
  setIntervalFunction() {
    this.clearMyInterval();
    this.interval = setInterval(() => {
      const actualTime = this.state().actualTime + TICK;
      const percentage = shareGone(actualTime, this.props().maxTime);
      if (percentage > 100) this.reset();
      else this.setField({ actualTime, percentage });
    }, TICK);
  }

  clearMyInterval() {
    clearInterval(this.interval);
  }

  private beginning(): CountdownRingState {
    const { startTime, maxTime } = this.props();
    return { percentage: shareGone(startTime, maxTime), actualTime: startTime, isLoading: false };
  }
}
