namespace Trovano;

// Five of the player's animals are offered for races, and five others in the ocean.
public sealed partial class PVPDataController
{
    public const int PVP_SELECT_COUNT = 5;

    /// <summary>A player with fewer animals on this ship has no races there.</summary>
    public const int PVP_ANIMAL_MIN_COUNT = 3;

    readonly CloudString availableAnimal = new("PVPDataController_availableAnimal", PersistenceType.Latest);
    readonly CloudString startingAnimal = new("PVPDataController_startingAnimal", PersistenceType.Latest);
    readonly CloudInt animalRefreshTimes = new("PVPDataController_animalRefreshTimes", PersistenceType.Latest);

    static bool OnTheSea => ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.OCEAN;

    public string StartingAnimal
    {
        get => lentSteed ?? Repaired(startingAnimal, GetAvalibaleAnimals());
        set => Choose(startingAnimal, value);
    }

    public int AnimalRefreshTimes { get => animalRefreshTimes.Value; set => animalRefreshTimes.Value = value; }
    public int RefreshAnimalCost => GetRefreshCost(AnimalRefreshTimes);

    public List<string> GetAvalibaleAnimals()
    {
        string[] parts = availableAnimal.Value.Split('|');
        string[] land = Listed(parts[0]), sea = Listed(parts.ElementAtOrDefault(1) ?? "");
        if (land.Length < PVP_SELECT_COUNT || OnTheSea && sea.Length < PVP_SELECT_COUNT)
        {
            var (ownLand, ownSea) = OwnAnimals();
            if (HasMore(ownLand, land) || OnTheSea && HasMore(ownSea, sea))
            {
                (land, sea) = ([.. Draw(ownLand)], [.. Draw(ownSea)]);
                CacheIcons(land, RewardType.Animal);
                CacheIcons(sea, RewardType.Animal);
                Keep(availableAnimal, $"{string.Join(',', land)}|{string.Join(',', sea)}");
            }
        }
        return [.. OnTheSea ? sea : land];
    }

    static string[] Listed(string ids) => ids.Split(',', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>A player who owns only a few animals sees all of them, always in the same order.</summary>
    static bool HasMore(List<string> owned, string[] offered) => offered.Length < Math.Min(PVP_SELECT_COUNT, owned.Count);

    static (List<string> Land, List<string> Sea) OwnAnimals()
    {
        List<string> land = [.. ZooManager.Instance.GetAvailableAnimals().Union(Lent())];
        var sea = AnimalManager.Instance.SpeciesOf(Area.ocean).SelectMany(static species => species.animalVariantsMeta)
            .Select(static skin => skin.id).Where(land.Remove).ToList();
        return (land, sea);
    }

    static IEnumerable<string> Lent() =>
        SubscribeManager.Existing?.curentActiveList.Select(static card => card.BaseAnimalId).Where(static id => id != "") ?? [];

    /// <summary>Draws some of them; all if there are few.</summary>
    static List<string> Draw(List<string> from)
    {
        var drawn = new List<string>();
        while (drawn.Count < PVP_SELECT_COUNT && from.Count > 0)
        {
            int place = World.Dice.Range(0, from.Count);
            drawn.Add(from[place]);
            from.RemoveAt(place);
        }
        return drawn;
    }

    /// <summary>Whether the player has animals for this ship that are not offered. Otherwise a new draw brings the same ones.</summary>
    public static bool HasOtherAnimals() => (OnTheSea ? OwnAnimals().Sea : OwnAnimals().Land).Count > PVP_SELECT_COUNT;

    /// <summary>Draws others. Of six animals, the dice may take the same five again.</summary>
    public void RefreshAnimal(bool resetTimes)
    {
        var before = GetAvalibaleAnimals();
        Refresh(availableAnimal, animalRefreshTimes, resetTimes);
        while (HasOtherAnimals() && !GetAvalibaleAnimals().Except(before).Any()) availableAnimal.Value = "";
    }

    static void Refresh(CloudString offered, CloudInt times, bool resetTimes)
    {
        offered.Value = "";
        times.Value = resetTimes ? 0 : times.Value + 1;
        Cloud.Provider.Storage.Save();
    }

    /// <summary>What it costs to draw other animals or hats, in coins; below 0 it costs a film.</summary>
    public int GetRefreshCost(int times)
    {
        if (EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds)) return 0;
        bool films = OnlineParameter.IsVideoEnabled();
        return RewardManager.Instance.RewardCoin * times switch
        {
            <= 0 => 0,
            1 => films ? -5 : 5,
            2 => 5,
            3 => 10,
            4 => films ? -5 : 20,
            _ => OstrixLocalization.IsChinaChannel() ? 30 : 20,
        };
    }

    /// <summary>If the choice is not offered any more, the first that is offered takes its place. Choices from the shop of races stay.</summary>
    string Repaired(CloudString choice, List<string> offered)
    {
        if (offered.Count > 0 && !offered.Contains(choice.Value) && !IsShopItem(choice.Value)) Choose(choice, offered[0]);
        return choice.Value;
    }

    static void Choose(CloudString choice, string value)
    {
        choice.Value = value;
        TellRideChanged();
    }

    /// <summary>Whether the shop of races has this for the player's present ship.</summary>
    public bool IsShopItem(string id) => id != "" && (onlineData.hatList.Exists(item => item.rewardId == id)
        || onlineData.animalList.Exists(item => item.rewardId == id) && AnimalManager.Instance.GetAnimalVariant(id) is { } animal && IsOfThisShip(animal));

    public static bool IsOfThisShip(AnimalVariantMetaBase animal) => animal.baseAnimalMeta?.area == Area.ocean == OnTheSea;

    void CacheShopIcons()
    {
        CacheIcons(onlineData.animalList.Select(static item => item.rewardId), RewardType.Animal);
        CacheIcons(onlineData.hatList.Select(static item => item.rewardId), RewardType.Hat);
    }

    /// <summary>Only one picture is downloaded at a time.</summary>
    static void CacheIcons(IEnumerable<string> ids, RewardType type) => _ = ids.Any(id => RewardManager.Instance.CacheIcon(id, type));
}
