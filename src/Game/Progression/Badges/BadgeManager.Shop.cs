namespace Trovano;

// The badge shop, and how the player is led to it.
public sealed partial class BadgeManager
{
    const int GuideFromLevel = 6;

    readonly GameWindow shop = new("BadgeShop"), notice = new("BadgeNotice");

    /// <summary>True once the player has finished the guide.</summary>
    readonly CloudBool tutorial = new("BadgeManager_tutorial", false, PersistenceType.Highest);

    public BadgeOffers Offers => field ??= new(goods, Rules);

    /// <summary>Buttons of the zoo ask for this all the time, so the answer is remembered once it is true.</summary>
    bool HasOrnaments => hasOrnaments || (hasOrnaments = Array.Exists(goods, static row => row.Kind == BadgeKind.ornament && row.Exists));

    bool hasOrnaments;

    /// <summary>Also true as long as there are no badges, or no ornament for the guide, because other features wait for the guide to be finished.</summary>
    public bool IsTutorialComplete => !IsEnable() || !HasOrnaments || tutorial.Value;

    /// <summary>True while the badge shop is hidden, which lasts until the guide leads the player there.</summary>
    public bool DisableForTutorial() => !IsTutorialComplete && !IsGuiding;

    static bool CanGuide => ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel() >= GuideFromLevel
        && ZooAirshipManager.Instance.IsAtRest;

    public void OpenShop()
    {
        if (IsEnable()) shop.Open();
    }

    /// <summary>Leads the player to the badge shop as soon as he can buy something, or continues an interrupted guide.</summary>
    public void ShowBadgeNoticeTutorial()
    {
        if (!CanBeginGuide) return;
        if (Bought is not null)
        {
            BeginGuide();
            return;
        }
        notice.Open();
        noticesShown++;
    }

    int noticesShown;

    /// <summary>Shows the notice in the zoo before all other greetings, but not again if the player has closed it since he arrived.</summary>
    public Steps TutorialPopupQueue() => Greet(noticesShown);

    Steps Greet(int shownOnArrival)
    {
        while (!tutorial.Value && ZooAirshipManager.Instance.GetAirship() is { currentState: ZooAirshipState.UNLOADED or ZooAirshipState.TRANSITION_IN })
            yield return NextFrame;
        if (noticesShown == shownOnArrival || Bought is not null) ShowBadgeNoticeTutorial();
        while (notice.IsOpen || IsGuiding) yield return NextFrame;
    }

    public void Debug_RefreshAllContent()
    {
        Offers.ForgetRefreshes();
        Offers.Renew();
        foreach (var sheet in Scene.Root.All<BadgeSheet>()) sheet.Fill();
    }

    public void Debug_SkipTutorial()
    {
        tutorial.Value = true;
        Cloud.Provider.Storage.Save();
    }
}
