export { Circle, Marker } from './layers';
export { TileMap } from './TileMap';
