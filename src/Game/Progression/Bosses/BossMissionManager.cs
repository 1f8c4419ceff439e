namespace Trovano;

/// <summary>Missions in which one very special animal is to be caught.</summary>
public sealed class BossMissionManager : Singleton<BossMissionManager>
{
    public bool bossMissionActivated => false;
    /// <summary>Caught since the start.</summary>
    public int bossMissionCount;

    public int bossMissionLevelID => -1;
    public GenusName activeBossGenus => GenusName.horse;
    public Area bossMissionWorld => Area.None;
    public IReadOnlyList<BossMission> bossMissions { get; } = [];

    public bool BossMissionsAvailable() => false;
    public int MissionsTillNextBossMission() => 0;

    /// <summary>-1 while there is none to offer.</summary>
    public int ChooseRandomBossMission() => -1;

    public void ActivateBossMission() { }
    public bool IsBossAnimal(AnimalVariantMetaBase variant) => false;
    public void DeactivateBossMission() { }
}
