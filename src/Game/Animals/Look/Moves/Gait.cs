/*
 * Lists the ways of moving that a species can have.
 */
namespace Trovano;

public enum Gait : byte { Gallop, Lumber, Sprawl, Biped, Hop, Fly, Swim, Paddle, Scuttle, Slither, Waddle }
