namespace Trovano;

/// <summary>What a level of the zoo costs and asks for under the older rules of the progression chain.</summary>
public sealed record NPSLegacyProgressionUpgrade(string note, int cost, int missionsRequired, int enclosureUpgradesRequired);
