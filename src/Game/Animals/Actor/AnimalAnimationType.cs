/*
 * Tells three animation settings apart; none is the default, 0.
 */
namespace Trovano;

public enum AnimalAnimationType { none, zoo, game }
