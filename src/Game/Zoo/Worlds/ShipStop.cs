namespace Trovano;

/// <summary>A stop on the way of the first ship, as its map names it: "Jungle 3".</summary>
public sealed record ShipStop(Area World, [Between(1, 5)] int Level);
