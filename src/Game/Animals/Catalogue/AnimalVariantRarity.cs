/*
 * Names the rarities of a skin, numbered from COMMON = 0 to EPIC = 6.
 */
namespace Trovano;

public enum AnimalVariantRarity { COMMON, UNCOMMON, RARE, MYTHIC, LEGENDARY, SPECIAL, EPIC }
