namespace Trovano;

// Five of the player's special hats are offered for races.
public sealed partial class PVPDataController
{
    readonly CloudString availableHat = new("PVPDataController_availableHat", PersistenceType.Latest);
    readonly CloudString startingHat = new("PVPDataController_startingHat", PersistenceType.Latest);
    readonly CloudInt hatRefreshTimes = new("PVPDataController_hatRefreshTimes", PersistenceType.Latest);

    /// <summary>Saved in place of a name if the player races in the hat that he wears everywhere.</summary>
    const string Usual = "usual";

    static string UsualHat => HatManager.Instance.WornHatName ?? "";

    /// <summary>A player without special hats races in his usual one, until he gets the first.</summary>
    public string StartingHat
    {
        get => startingHat.Value != Usual && Repaired(startingHat, GetAvalibaleHats()) is { Length: > 0 } special ? special : UsualHat;
        set => Choose(startingHat, value != UsualHat ? value : GetAvalibaleHats().Count > 0 ? Usual : "");
    }

    /// <summary>The hats that the player can race in without buying any: his usual one and those that are offered.</summary>
    public IEnumerable<string> OwnHats => GetAvalibaleHats().Prepend(UsualHat).Where(static hat => hat != "");

    public int HatRefreshTimes { get => hatRefreshTimes.Value; set => hatRefreshTimes.Value = value; }
    public int RefreshHatCost => GetRefreshCost(HatRefreshTimes);

    public List<string> GetAvalibaleHats()
    {
        string[] offered = Listed(availableHat.Value);
        if (offered.Length >= PVP_SELECT_COUNT) return [.. offered];
        List<string> owned = [.. SpecialHats()];
        if (!HasMore(owned, offered)) return [.. offered];
        var drawn = Draw(owned);
        CacheIcons(drawn, RewardType.Hat);
        Keep(availableHat, string.Join(',', drawn));
        return drawn;
    }

    /// <summary>The special hats that the player owns, the newest first.</summary>
    public static IEnumerable<string> SpecialHats()
    {
        var hats = HatManager.Instance;
        for (int i = Math.Min(hats.hatList.Length, hats.hatsUnlocked.Length) - 1; i >= 0; i--)
            if (hats.hatsUnlocked[i].Value && hats.hatList[i].category is not (HatCategory.standard or HatCategory.randomHatButton))
                yield return hats.hatList[i].Object.Name;
    }

    /// <summary>After a race other animals and hats are offered, and drawing anew is free again.</summary>
    public void OfferOthers()
    {
        RefreshHat(resetTimes: true);
        RefreshAnimal(resetTimes: true);
    }

    /// <summary>The next call of <see cref="GetAvalibaleHats"/> draws others.</summary>
    public void RefreshHat(bool resetTimes) => Refresh(availableHat, hatRefreshTimes, resetTimes);
}
