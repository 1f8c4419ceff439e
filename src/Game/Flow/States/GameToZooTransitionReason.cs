/*
 * Names reasons for going from a run to the zoo; None is the default.
 */
namespace Trovano;

public enum GameToZooTransitionReason { None, Evolution, Wardrobe }
