/*
 * Tells the inspector's views apart; their Build methods set it as viewType.
 */
namespace Trovano;

public enum InfoViewType { Enclosure, SpecialEnclosure, BreedingEnclosure, Animal, BabyAnimal, Hats, Park, AnimalProperty, Decorations }
