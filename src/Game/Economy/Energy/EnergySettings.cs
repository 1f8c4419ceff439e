/*
 * Holds the tuning of energy, air and the ocean's wait, read from JSON. Build reads it when the
 * EnergyManager's template is made and copies the values into the manager's own fields, so the
 * manager does not look at the record again. Check reads the same record for the content check.
 */
namespace Trovano;

/// <summary>How long the player can ride in space and breathe in the ocean, from content/Economy/Energy.json.</summary>
sealed record EnergySettings
{
    public const string Path = "Economy/Energy";

    [Between(1, 100_000)] public required int EnergyMaximum { get; init; }
    [Between(0.01f, 100)] public required float EnergyDrainRate { get; init; }
    [Between(1, 1000)] public required int CannisterMaximum { get; init; }
    [Between(0, 1000)] public required int EnergyForOpenZoo { get; init; }
    [Between(0, 1000)] public required int CannisterForOpenZoo { get; init; }
    /// <summary>
    /// In seconds, so the upper limit is seven days.
    /// </summary>
    [Between(0, 604_800)] public required int OceanPlayCooldown { get; init; }
    [Filled, Between(0, 8)] public required float[] SecondsInABubble { get; init; }

    [Template("Scene/EnergyManager")]
    static GameObject Build() => new GameObject("EnergyManager").And<EnergyManager>(static m =>
    {
        var tuned = Content.Read<EnergySettings>(Path);
        (m.energyMaximum, m.energyDrainRate, m.cannisterMaximum) = (tuned.EnergyMaximum, tuned.EnergyDrainRate, tuned.CannisterMaximum);
        (m.energyForOpenZoo, m.cannisterForOpenZoo) = (tuned.EnergyForOpenZoo, tuned.CannisterForOpenZoo);
        // EnergyManager.OnCreate sets this same field to 10,800 when films are off.
        m.oceanPlayCooldown = tuned.OceanPlayCooldown;
    });

    [ContentCheck(Path + ".json")]
    static void Check(string path) => Content.Read<EnergySettings>(path);
}
