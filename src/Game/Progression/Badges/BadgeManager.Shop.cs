namespace Trovano;

// The shop that takes badges, and the guide to it.
public sealed partial class BadgeManager
{
    const int GuideFromLevel = 6;

    readonly GameWindow shop = new("BadgeShop"), notice = new("BadgeNotice");

    /// <summary>The guide is done.</summary>
    readonly CloudBool tutorial = new("BadgeManager_tutorial", false, PersistenceType.Highest);

    /// <summary>The player has been told of the shop.</summary>
    readonly CloudBool introduced = new("BadgeManager_introduced", false, PersistenceType.Highest);

    public BadgeOffers Offers => field ??= new(goods, Rules);

    bool HasOrnaments => Array.Exists(goods, static row => row.Kind == BadgeKind.ornament && row.Exists);

    /// <summary>Half the game waits for it, so it is complete while there are no badges, and no ornament to teach with.</summary>
    public bool IsTutorialComplete => !IsEnable() || !HasOrnaments || tutorial.Value;

    /// <summary>The shop stays away until the guide leads there.</summary>
    public bool DisableForTutorial() => !IsTutorialComplete && !shop.IsOpen;

    static bool CanGuide => ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel() >= GuideFromLevel
        && ZooAirshipManager.Instance.GetAirship() is { currentState: ZooAirshipState.INTERACTABLE };

    public void OpenShop()
    {
        if (IsEnable()) shop.Open();
    }

    /// <summary>Tells of the badge shop once, as soon as there is something to spend.</summary>
    public void ShowBadgeNoticeTutorial()
    {
        if (!IsEnable() || introduced.Value || Badges == 0 || !CanGuide) return;
        introduced.Value = true;
        Cloud.Provider.Storage.Save();
        notice.Open();
    }

    /// <summary>The first window of a start.</summary>
    public Steps TutorialPopupQueue()
    {
        ShowBadgeNoticeTutorial();
        while (notice.IsOpen || shop.IsOpen) yield return NextFrame;
    }

    /// <summary>From the notice into the shop.</summary>
    internal void FollowNotice()
    {
        Report.Event(ThinkingDataBadgeConstants.EVENT_CURRENCY_EVENT, (ThinkingDataBadgeConstants.PK_CURRENCY_GUIDE, ThinkingDataBadgeConstants.PV_STEP_1_GO));
        OpenShop();
    }

    public void Debug_SkipTutorial()
    {
        tutorial.Value = introduced.Value = true;
        Cloud.Provider.Storage.Save();
    }
}
