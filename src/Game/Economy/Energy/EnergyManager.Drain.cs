namespace Trovano;

// Energy, which is needed for rides in space.
public sealed partial class EnergyManager
{
    /// <summary>Energy for each second of a ride.</summary>
    public float energyDrainRate = 1;

    /// <summary>Energy for each second of a ride, less what the player's animals save.</summary>
    public float energyModifiedDrainRate { get; private set; } = 1;

    /// <summary>The energy that this ride has used so far. It is paid at the end, so a ride that a crash of the program cuts off costs nothing.</summary>
    public float energyUsed;

    void DrainEnergy()
    {
        if (Game.gameState == GameState.Game && Game.activeWorldState == ActiveWorldState.Normal && Ship == ZooAirshipType.SPACE
            && Player.Instance.IsUnderWay && !TimeManager.Instance.Paused)
            energyUsed += energyModifiedDrainRate * MathF.Min(Time.RealStep, Time.LongestStep);
    }

    public void CalculateEnergyDrainRate()
    {
        energyModifiedDrainRate = energyDrainRate;
        if (LevelSpawner.Instance.LoadedWorldMeta?.worldAnimalMeta is not { } world) return;
        float saved = 0;
        // A guest of honour counts once and not for each species of his world. Otherwise the levels of their pens would change nothing.
        var guest = new UpgradeValue(UpgradeOperations.add, 0);
        foreach (var species in world.animalsMeta)
        {
            saved += species.animalUpgrades.GetUpgrade(UpgradeKeys.slowerEnergyDrain)?.Value ?? 0;
            VipManager.Instance.animalPropertyController.SetExpendEnergy(species, UpgradeKeys.slowerEnergyDrain, guest);
        }
        saved += guest.Value;
        float rate = energyDrainRate / (1 + Math.Clamp(saved, 0, 1))
            / (1 + UpgradeManager.Global(SaverOf(WorldManager.Instance.GetSelectedWorld(ZooAirshipType.SPACE)?.area), 0));
        if (LassoManager.Instance.IsEnable() && LassoManager.Instance.GetSkillArea() is var skilled and not Area.None
            && skilled == WorldManager.Instance.GetSelectedWorld()?.area)
            rate /= 1 + UpgradeManager.Global(UpgradeKeys.lassoSlowerEnergyDrain, 0);
        energyModifiedDrainRate = rate;
    }

    static UpgradeKeys SaverOf(Area? area) => area switch
    {
        Area.olympus => UpgradeKeys.babyGlobalSlowerEnergyDrainOlympus,
        Area.insect => UpgradeKeys.babyGlobalSlowerEnergyDrainInsect,
        Area.greatwall => UpgradeKeys.babyGlobalSlowerEnergyDrainGreatWall,
        _ => UpgradeKeys.babyGlobalSlowerEnergyDrain,
    };

    public void OnGameEndConsumeEnergy()
    {
        Energy -= (int)energyUsed;
        Cloud.Provider.Storage.Save();
        energyUsed = 0;
    }

    public void OnGameEndConsumeCannister()
    {
        if (Ship == ZooAirshipType.OCEAN) Cannisters--;
        Cloud.Provider.Storage.Save();
    }
}
