namespace Trovano;

/// <summary>Where a species lives.</summary>
public sealed record Home
{
    /// <summary>The world, or "None" for species that only festivals bring.</summary>
    public required Area World;

    /// <summary>The level of the airship from which the species runs in that world. Level 1 opens the world.</summary>
    public int Level = 1;

    /// <summary>
    /// The species' rank in its world: a higher one has a more expensive pen and earns more. Null takes the highest rank among the species
    /// that open no later.
    /// </summary>
    [Between(1, 30)] public int? Rank;

    /// <summary>The zones in which it runs. If empty, it runs where a zone's file names it, and if none does, in the whole world.</summary>
    public string[] Zones = [];

    /// <summary>How common it is in herds that don't name it. In the savannah's first zone zebras have 4 and ostriches 2.</summary>
    [Between(0.01, 100)] public float Share = 2;
}
