namespace Trovano;

// The page with the four seasons: when it greets a new player, and how long its button shows a clock.
public sealed partial class NewUserManager
{
    const string KEY_SHOWED = "isShowedInterstitial", OldBuyersAsked = "NewUserManager_OldUserBuyNewUserIAP", TimerBegun = "NewUserManagerSeasonEventTimer";

    /// <summary>Runs since the game was first started with a version that has the seasons.</summary>
    public const string timerKey = "NewUserNewVersion_000";

    public override void OnStart()
    {
        if (!Preferences.Has(OldBuyersAsked))
        {
            Preferences.SetInt(OldBuyersAsked, 1);
            if (newUserBought.Value) oldUserBuyNewUserIAP.Value = true;
        }
        if (Preferences.Has(TimerBegun)) return;
        EventTimer.Instance.StartEventTimer(timerKey);
        Preferences.SetInt(TimerBegun, 1);
        Preferences.Save();
    }

    public static int GetRemainingTime(int showDuration, string timer) => showDuration - EventTimer.Instance.TimeSinceEvent(timer);

    /// <summary>Null while the publisher keeps it closed.</summary>
    static NewUserSaleSpecialEvent_SeasonEvent? specialEvent =>
        SpecialEventManager.Existing?.GetActiveEvent(NewUserSaleSpecialEvent_SeasonEvent.Id, strict: true) as NewUserSaleSpecialEvent_SeasonEvent;

    /// <summary>Opens by itself once on each device.</summary>
    public bool IsCanPush() => Preferences.GetInt(KEY_SHOWED) < 1 && specialEvent?.IsEventUnlocked() == true && IsAvailable();

    public Steps PopupQueue()
    {
        if (!IsCanPush()) yield break;
        Preferences.SetInt(KEY_SHOWED, 1);
        Preferences.Save();
        var page = specialEvent!.ShowMenuUI("", 0);
        while (page is { Alive: true, Object.Shown: true }) yield return NextFrame;
    }
}
