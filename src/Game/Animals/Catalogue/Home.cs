namespace Trovano;

/// <summary>Where a species is met.</summary>
public sealed record Home
{
    /// <summary>"None" for those that only festivals bring.</summary>
    public required Area World;

    /// <summary>The airship's level in that world from which it runs there; the world opens with 1.</summary>
    public int Level = 1;

    /// <summary>With its place among the world's species its pen costs more and earns more. Unless told, that of the best of its level.</summary>
    [Between(1, 30)] public int? Rank;

    /// <summary>The herds that it joins. Unless told, those that name it; if none does, all of its world.</summary>
    public string[] Zones = [];

    /// <summary>How common it is in a herd that does not name it. The plain has 4 zebras for 2 ostriches.</summary>
    [Between(0.01, 100)] public float Share = 2;
}
