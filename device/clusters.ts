import Supercluster from "supercluster";
import type { Coordinate, MapRegion } from "./map";
import { canBePlaced } from "./map/pins";

/** Items that lie too close together for a pin each. Most hold a single one. */
export interface Cluster<Item> {
  id: string;
  coordinate: Coordinate;
  items: Item[];
}

/**
 * Sorts the items once. The function it gives then tells the clusters for a map of this width and region;
 * items less than `radius` points apart join.
 */
export function createClusters<Item>(
  items: readonly Item[],
  placeOf: (item: Item) => Coordinate,
  radius: number,
): (region: MapRegion, mapWidth: number) => Cluster<Item>[] {
  const index = new Supercluster<{ position: number }, Record<string, never>>({
    radius,
    extent: 256,
    maxZoom: 20,
  });
  index.load(
    items.flatMap((item, position) => {
      const { latitude, longitude } = placeOf(item);
      if (!canBePlaced({ latitude, longitude })) return [];
      const geometry = { type: "Point" as const, coordinates: [longitude, latitude] };
      return [{ type: "Feature" as const, geometry, properties: { position } }];
    }),
  );

  return ({ longitudeDelta }, mapWidth) => {
    const zoom = Math.log2((360 * mapWidth) / (256 * longitudeDelta));
    return index.getClusters([-180, -90, 180, 90], zoom).map(({ geometry, properties }) => {
      const [longitude = 0, latitude = 0] = geometry.coordinates;
      const isCluster = "cluster_id" in properties;
      const members = isCluster
        ? index
            .getLeaves(properties.cluster_id, Number.POSITIVE_INFINITY)
            .map((leaf) => leaf.properties.position)
        : [properties.position];
      return {
        id: isCluster ? `cluster-${properties.cluster_id}` : `item-${members[0]}`,
        coordinate: { latitude, longitude },
        items: members.map((position) => items[position] as Item),
      };
    });
  };
}
