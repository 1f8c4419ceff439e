namespace Trovano;

/// <summary>A stop on the way of the first ship. Its map writes it as "Jungle 3".</summary>
public sealed record ShipStop(Area World, [Between(1, 5)] int Level);
