/*
 * Selects what OnUpdate checks: farm stages, the zebra, or nothing.
 */
namespace Trovano;

public enum eTutorialState { Inactive, Active, CharacterSelect, Savannah }
