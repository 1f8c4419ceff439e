namespace Trovano;

// The collection as the wardrobe shows it.
public sealed partial class HatManager
{
    internal const string BareHeadName = "nooutfit";

    /// <summary>The index of the entry for a bare head, which every player owns.</summary>
    public int BareHead => GetHatIndexByName(BareHeadName);

    /// <summary>The hat that every player begins with does not count.</summary>
    public bool HasWonOne => numberOfUnlockedHats > 1;

    /// <summary>The hats in the order of the wardrobe, with the player's own first. A bare head is not among them.</summary>
    public List<HatDef> GetHatsOrderered(bool includeLocked)
    {
        var shown = hatList.Where((hat, i) => hat.Object.Name != BareHeadName && (includeLocked || IsHatUnlocked(i))
            && (IsEquiped(i) || WasPaidFor(hat, i) || !FeatureDifferencesManager.Instance.IsIgnoreHat(hat.category))
            && (BadgeManager.Instance.IsEnable() || !BadgeManager.Instance.IsExclusive(hat.Object.Name))).ToList();
        shown.Sort(HatDef.CompareTo);
        return shown;
    }

    /// <summary>How many hats the player owns, and how many there are to collect.</summary>
    public (int Won, int All) Collection
    {
        get
        {
            var hats = GetHatsOrderered(includeLocked: true).FindAll(static hat => hat.category != HatCategory.randomHatButton);
            return (hats.Count(IsHatUnlocked), hats.Count);
        }
    }

    /// <summary>A hat from a gift pack of the edition for China. Its owner keeps it in any language.</summary>
    bool WasPaidFor(HatDef hat, int index) => hat.category == HatCategory.chinaOnly && hatsUnlocked[index].Value;

    /// <summary>The id of the text that tells how hats of this kind are won.</summary>
    public static string WayToWin(HatCategory category) => category switch
    {
        HatCategory.standard => "hatWayRide",
        HatCategory.ocean or HatCategory.trout => "hatWayBoard",
        HatCategory.specialboss => "hatWayBoss",
        HatCategory.vip => "hatWayVip",
        HatCategory.IAP => "hatWayShop",
        HatCategory.chinaOnly => FeatureDifferencesManager.Instance.IsChina ? "hatWayShop" : "hatWayWheel",
        HatCategory.Badge => "hatWayBadges",
        HatCategory.battlePass => "hatWayPass",
        HatCategory.PvP => "hatWayRace",
        HatCategory.dolphinDebut or HatCategory.newYear or HatCategory.valentine or HatCategory.childrenDay => "hatWayWheel",
        HatCategory.pimbo => "hatWayCode",
        _ => "hatWayFestival",
    };
}
