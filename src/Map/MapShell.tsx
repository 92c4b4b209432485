/*
 * Sets up the map's module: the shell binds a view model that registers the map, the list of
 * places and the details under names, with "main" as the entry point.
 */
import { ContentShellView, ContentShellViewModel } from "framework";
import { AppConstants } from "../Common/AppConstants";
import { ItemDetailsPopUp } from "../Common/Components/ItemDetailsPopUp";
import { ModuleShellStyle } from "../Common/ModuleShellStyle";
import { ParkMapView } from "./ParkMapView";
import { PlacesListView } from "./PlacesListView";

export class MapShell extends ContentShellView {
  constructor(props: object) {
    super(props);
    this.bind(new MapShellViewModel(this), new ModuleShellStyle(this));
  }
}

class MapShellViewModel extends ContentShellViewModel {
  /**
   * initialisation() comes last, when the entry point and the three pages are registered.
   */
  constructor(view: MapShell) {
    super(view);
    this.registerEntryPoint("main");
    this.register(<ParkMapView backhandler />, "main");
    this.register(<PlacesListView />, "list");
    this.register(<ItemDetailsPopUp />, "details");
    this.initialisation();
  }

  getModuleId() {
    return AppConstants.Map;
  }
}
