/*
 * Offers the same room sizes under two sets of labels. The stored value is the number of persons
 * itself, so 4 reads 'Quad Room' in hotelCategories and 'Satu kamar berempat' in hotelRooms.
 */
import { EnumOption, EnumOptions } from '../base/enum-option';

/** How many persons share a room. */
export enum RoomType {
  QUAD = 4,
  TRIPLE = 3,
  DOUBLE = 2,
}

export const hotelCategories = new EnumOptions(
  [
    new EnumOption(RoomType.QUAD, 'Quad Room'),
    new EnumOption(RoomType.TRIPLE, 'Triple Room'),
    new EnumOption(RoomType.DOUBLE, 'Double Room'),
  ],
  null,
);

export const hotelRooms = new EnumOptions(
  [
    new EnumOption(RoomType.QUAD, 'Satu kamar berempat'),
    new EnumOption(RoomType.TRIPLE, 'Satu kamar bertiga'),
    new EnumOption(RoomType.DOUBLE, 'Satu kamar berdua'),
  ],
  null,
);
