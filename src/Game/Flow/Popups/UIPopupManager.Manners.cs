namespace Trovano;

// Limits the windows that open by themselves: one on each arrival, three a day, and only one a day that sells something.
public sealed partial class UIPopupManager
{
    internal const int DaysBeforeSales = 6;
    const int MostADay = 3;

    readonly DailyCount greetings = new("UIPopupManager_perDayGreetings"), sales = new("UIPopupManager_perDaySales");

    /// <summary>Whether a window has opened by itself since the player arrived.</summary>
    bool hasGreeted;

    /// <summary>Whether the player has finished all guides. Before that no other window opens by itself.</summary>
    public static bool KnowsTheGame => TutorialController.Instance.IsComplete && BadgeManager.Instance.IsTutorialComplete;

    public bool MayGreet => !hasGreeted && greetings.Value < MostADay;

    public bool CanSell => MayGreet && sales.Value == 0 && KnowsTheGame && EventTimer.Instance.GetDaysSinceFirstAppStart() >= DaysBeforeSales;

    internal int SalesToday => sales.Value;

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

    /// <summary>For scenes: no window opens by itself for the rest of the day.</summary>
    internal void StaySilent() => greetings.Value = MostADay;

    /// <summary>Whether a routine has shown anything. One that has nothing to show ends in the frame in which it began.</summary>
    bool HasShown(int began) => IsSkipCurrentPopup || Time.Frame > began;
}
