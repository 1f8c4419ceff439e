namespace Trovano;

// The shop that takes badges, and the guide to it.
public sealed partial class BadgeManager
{
    const int GuideFromLevel = 6;

    readonly GameWindow shop = new("BadgeShop"), notice = new("BadgeNotice");

    /// <summary>The guide is done.</summary>
    readonly CloudBool tutorial = new("BadgeManager_tutorial", false, PersistenceType.Highest);

    public BadgeOffers Offers => field ??= new(goods, Rules);

    /// <summary>Buttons of the zoo ask all the time, so it looks only until it has found one.</summary>
    bool HasOrnaments => hasOrnaments || (hasOrnaments = Array.Exists(goods, static row => row.Kind == BadgeKind.ornament && row.Exists));

    bool hasOrnaments;

    /// <summary>Half the game waits for it, so it is complete while there are no badges, and no ornament to teach with.</summary>
    public bool IsTutorialComplete => !IsEnable() || !HasOrnaments || tutorial.Value;

    /// <summary>The shop stays away until the guide leads there.</summary>
    public bool DisableForTutorial() => !IsTutorialComplete && !IsGuiding;

    static bool CanGuide => ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel() >= GuideFromLevel
        && ZooAirshipManager.Instance.IsAtRest;

    public void OpenShop()
    {
        if (IsEnable()) shop.Open();
    }

    /// <summary>Leads the player to the badge shop as soon as he can buy something, and goes on where he was interrupted.</summary>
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

    /// <summary>The first window of a start. Whoever has closed the notice since he arrived does not see it again.</summary>
    public Steps TutorialPopupQueue() => Greet(noticesShown);

    Steps Greet(int shownOnArrival)
    {
        while (!tutorial.Value && ZooAirshipManager.Instance.GetAirship() is { currentState: ZooAirshipState.UNLOADED or ZooAirshipState.TRANSITION_IN }) yield return NextFrame;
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
