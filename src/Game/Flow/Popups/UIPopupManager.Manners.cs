namespace Trovano;

// How often the player is spoken to unasked: one window on an arrival, three on a day, and one of those may sell something.
public sealed partial class UIPopupManager
{
    const int MostADay = 3, DaysBeforeSales = 6;

    readonly DailyCount greetings = new("UIPopupManager_perDayGreetings"), sales = new("UIPopupManager_perDaySales");

    /// <summary>Something has opened by itself since the player arrived.</summary>
    bool hasGreeted;

    /// <summary>Before that, guides lead the player from one thing to the next, and nothing else speaks to him.</summary>
    public static bool KnowsTheGame => TutorialController.Instance.IsComplete && BadgeManager.Instance.IsTutorialComplete;

    public bool MayGreet => !hasGreeted && greetings.Value < MostADay;

    public bool CanSell => MayGreet && sales.Value == 0 && KnowsTheGame && EventTimer.Instance.GetDaysSinceFirstAppStart() >= DaysBeforeSales;

    public bool TakeTurnToSell()
    {
        if (!CanSell) return false;
        sales.Value++;
        HaveGreeted();
        return true;
    }

    void HaveGreeted()
    {
        if (hasGreeted) return;
        hasGreeted = true;
        greetings.Value++;
        Cloud.Provider.Storage.Save();
    }

    /// <summary>For the rest of the day nothing opens by itself: a scene shows what it is about.</summary>
    internal void StaySilent() => greetings.Value = MostADay;

    /// <summary>A routine that has nothing to show ends in the frame in which it began.</summary>
    bool HasShown(int began) => IsSkipCurrentPopup || Time.Frame > began;
}
