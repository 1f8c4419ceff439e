namespace Trovano;

// How many visitors come aboard.
public sealed partial class ZooManager
{
    const int PerPen = 3, PerBigPen = 6, FewestFamilies = 2, FirstCruises = 5;

    /// <summary>How many cruises were finished on this device.</summary>
    public int openZoo
    {
        get => Preferences.GetInt("open_zoo");
        set => Preferences.SetInt("open_zoo", value);
    }

    /// <summary>How many visitors this cruise has. Drawn once, then kept until the next cruise.</summary>
    public int GetPassengerCount()
    {
        var aboard = ZooAirshipManager.Instance.currentPunterCount;
        if (aboard.Value > 0) return aboard.Value;
        if (!npsManager.Instance.IsActive && ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR) is null) return 0;
        int count = 0;
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
            if (Attracts(species, evenWithoutPen: true)) count += species.isBig ? World.Dice.Range(5, 8) : PerPen;
        return aboard.Value = count;
    }

    public int GetPassengerCountAverage()
    {
        int count = 0;
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
            if (Attracts(species, evenWithoutPen: npsManager.Instance.IsActive)) count += species.isBig ? PerBigPen : PerPen;
        return count;
    }

    /// <summary>The first visitors come for the buffalo, even while it has no pen.</summary>
    static bool Attracts(AnimalMeta species, bool evenWithoutPen) =>
        (species.enclosureBuilt.Value || evenWithoutPen && species.genusName == GenusName.buffalo)
        && Progress.HasBrought(species.genusName, ZooAirshipType.REGULAR);

    public int GetFamilyCount(int passengers)
    {
        float fewest = FewestFamilies, rate = OnlineParameter.GetGameConfig().openBusinessRate;
        if (openZoo < FirstCruises && rate > 1)
        {
            fewest = MathF.Round(fewest * rate);
            passengers = (int)MathF.Round(passengers * rate);
        }
        bool byLevel = npsManager.Instance.IsActive && !ABTesting.NPSLegacyProgression;
        return Math.Max((int)fewest, byLevel ? npsManager.Instance.UnlockLevel : passengers / 2);
    }

    /// <summary>What an average cruise earns. Prices and prizes all over the game are multiples of it.</summary>
    public int GetAverageTourValue() => GetTotalTicketCost(true) * GetFamilyCount(GetPassengerCountAverage());

    /// <summary>
    /// Counts every species with a place on an airship as if it had its pen: what is sold for money must not be
    /// worth less to those who build less.
    /// </summary>
    public int GetAverageTourValueForIAP()
    {
        int passengers = 0;
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
            if (species.hasZooSlot.Value) passengers += species.isBig ? PerBigPen : PerPen;
        return GetTotalTicketCost(true) * GetFamilyCount(passengers);
    }

    public int GetTotalEnergyEarnt() => EnergyManager.Instance.energyForOpenZoo;
    public int GetTotalCannistersEarnt() => EnergyManager.Instance.cannisterForOpenZoo;
}
