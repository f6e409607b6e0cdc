export { Circle, Line, Marker } from './layers';
export { TileMap } from './TileMap';
export { Vehicle } from './Vehicle';
