import type { MapHandle } from "device/map";
import { canBePlaced } from "device/map/pins";
import { readPosition } from "device/position";
import { Application, ContentViewModel, type Position } from "framework";
import { ManagersConstants, type Store } from "platform-client";
import { createRef } from "react";
import { Animated, Keyboard } from "react-native";
import { onNativeDriver } from "velmora-ui";
import { positionOf, StoreDistanceHelper } from "../StoreDistanceHelper";
import { matchingStores } from "../storeFacts";
import type { StoresState, StoresView } from "./StoresView";

const CLOSEST = { heading: 0, pitch: 0, zoom: 20, altitude: 50_000 };
const FLIGHT = 450;
/** Room for the search, and for the pin of a store below it. */
const EDGE_PADDING = 130;

export class StoresViewModel extends ContentViewModel<object, StoresState> {
  readonly map = createRef<MapHandle>();
  /** At 1 the button lies beside the screen. */
  readonly locateMeOffset = new Animated.Value(1);
  /** What the open results were found by. */
  private searched = "";
  private readonly _orderingManager = Application.current.resolve(ManagersConstants.MANAGERS_MO);

  constructor(view: StoresView) {
    super(view);
    this.initialState({
      stores: [],
      showUserPosition: false,
      followUserPosition: false,
      isLocateMeShown: false,
      selectedPin: -1,
      isSheetUp: false,
      indicatorMapDisplayed: true,
      showList: false,
    });
  }

  componentDidMount() {
    this.locate(this.parameters<{ store?: Store }>()?.store);
    this.readStores();
  }

  componentDidUpdate(_props: object, before: StoresState) {
    const { isLocateMeShown } = this.state();
    if (isLocateMeShown === before.isLocateMeShown) return;
    Animated.timing(this.locateMeOffset, {
      toValue: isLocateMeShown ? 0 : 1,
      useNativeDriver: onNativeDriver,
    }).start();
  }

  /** Goes to the user, or, once it is known where they are, to this store. */
  async locate(store?: Store) {
    const chosenBefore = this.state().selectedMarker;
    const userPosition = await readPosition().catch(console.log);
    if (!userPosition || !this.isMounted) return;
    this.setField({ userPosition, showUserPosition: true });
    // A phone may take seconds: who has chosen a store meanwhile stays with it.
    if (this.state().selectedMarker !== chosenBefore) return;
    if (store) return this.chooseStore(store);
    this.setField({ followUserPosition: true, isLocateMeShown: false }, () => this.showUser());
  }

  chooseStore = (store: Store) => {
    Keyboard.dismiss();
    this.setField({
      selectedMarker: store,
      selectedPin: store.id,
      isSheetUp: true,
      indicatorMapDisplayed: false,
      filtredStores: undefined,
      showList: false,
      // Else the next step of the user would take the view away from the store.
      followUserPosition: false,
      isLocateMeShown: true,
    });
    this.flyTo(positionOf(store));
  };

  onMoveMap = () => {
    if (!this.state().isLocateMeShown) this.setField({ followUserPosition: false, isLocateMeShown: true });
  };

  onPressMap = () => this.setField({ isSheetUp: false, indicatorMapDisplayed: true });

  onSheetDown = () => {
    if (this.isMounted) this.setField({ isSheetUp: false });
  };

  search = (text?: string) => {
    if (text === undefined) return this.closeResults();
    this.searched = text;
    this.setField({
      filtredStores: matchingStores(this.state().stores, text),
      isSheetUp: false,
      selectedPin: -1,
    });
  };

  closeResults = () => this.setField({ filtredStores: undefined });

  openList = () => this.setField({ showList: true, filtredStores: undefined });

  private readStores() {
    this._orderingManager.getStores((stores) => {
      if (!this.isMounted) return;
      const { stores: before, filtredStores } = this.state();
      this.setField(
        { stores, filtredStores: filtredStores && matchingStores(stores, this.searched) },
        () => before.length === 0 && this.showUser(),
      );
    });
  }

  /** In the middle of the map, which reaches to the nearest store. */
  private showUser() {
    const { stores, userPosition, followUserPosition } = this.state();
    if (!userPosition || !followUserPosition) return;
    const [nearest] = StoreDistanceHelper.sortStoresLatLng(userPosition, [...stores]);
    const place = nearest && positionOf(nearest);
    if (!place || !canBePlaced(place)) return this.flyTo(userPosition);
    this.map.current?.fitTo([place, oppositeOf(place, userPosition)], EDGE_PADDING);
  }

  private flyTo(center: Position) {
    if (canBePlaced(center)) this.map.current?.animateCamera({ ...CLOSEST, center }, FLIGHT);
  }
}

/** As far from the middle, on its other side. */
function oppositeOf(place: Position, middle: Position): Position {
  const within = (limit: number, degrees: number) => Math.max(-limit, Math.min(limit, degrees));
  return {
    latitude: within(85, 2 * middle.latitude - place.latitude),
    longitude: within(180, 2 * middle.longitude - place.longitude),
  };
}
