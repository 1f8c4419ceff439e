namespace Trovano;

// The collection as the wardrobe shows it.
public sealed partial class HatManager
{
    internal const string BareHeadName = "nooutfit";

    /// <summary>Stands for no hat, and belongs to everybody.</summary>
    public int BareHead => GetHatIndexByName(BareHeadName);

    /// <summary>The one that everybody begins with is not won.</summary>
    public bool HasWonOne => numberOfUnlockedHats > 1;

    /// <summary>Owned hats first. A bare head is nothing to collect.</summary>
    public List<HatDef> GetHatsOrderered(bool includeLocked)
    {
        var shown = hatList.Where((hat, i) => hat.Object.Name != BareHeadName && (includeLocked || IsHatUnlocked(i))
            && (IsEquiped(i) || WasPaidFor(hat, i) || !FeatureDifferencesManager.Instance.IsIgnoreHat(hat.category))
            && (BadgeManager.Instance.IsEnable() || !BadgeManager.Instance.IsExclusive(hat.Object.Name))).ToList();
        shown.Sort(HatDef.CompareTo);
        return shown;
    }

    /// <summary>So many of all that there are to collect, wherever they are counted.</summary>
    public (int Won, int All) Collection
    {
        get
        {
            var hats = GetHatsOrderered(includeLocked: true).FindAll(static hat => hat.category != HatCategory.randomHatButton);
            return (hats.Count(IsHatUnlocked), hats.Count);
        }
    }

    /// <summary>A gift pack of the edition for China brought it, and its owner may play in any language.</summary>
    bool WasPaidFor(HatDef hat, int index) => hat.category == HatCategory.chinaOnly && hatsUnlocked[index].Value;

    /// <summary>The text that tells how hats of a kind are won.</summary>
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
