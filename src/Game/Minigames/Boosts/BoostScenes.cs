/*
 * Opens the windows of the boosts in a small zoo, some of them in several languages, to show how
 * they look. Each scene hands a step to Visit, which prepares the zoo, skips the tutorial and then
 * runs that step. The steps go through BoostEventManager, as the game does.
 */
namespace Trovano;

/// <summary>The choice of a boost before a ride, and the window in which the player gets more.</summary>
sealed class BoostScenes : GameScenes
{
    static BoostEventManager Boosts => BoostEventManager.Instance;

    [Scene] void Choice() => Visit(static () => Boosts.ShowMainUI());
    [Scene] void Chosen() => Visit(Choose);
    [Scene] void ChosenGerman() => Visit(Choose, "de");
    [Scene] void ChosenArabic() => Visit(Choose, "ar");
    [Scene] void More() => Visit(Buy);
    [Scene] void MoreGerman() => Visit(Buy, "de");
    [Scene] void MoreArabic() => Visit(Buy, "ar");

    [Scene] void Rules() => Visit(static () => Boosts.ShowRules());
    [Scene] void RulesGerman() => Visit(static () => Boosts.ShowRules(), "de");
    [Scene] void RulesArabic() => Visit(static () => Boosts.ShowRules(), "ar");
    [Scene] void RulesRussian() => Visit(static () => Boosts.ShowRules(), "ru");

    static void Choose()
    {
        // ShowMainUI clears the choice, so it has to come before the boost is chosen.
        Boosts.ShowMainUI();
        Boosts.buffListData[0].Count = 3;
        Boosts.RefreshBuffSelectUnselectState(Boosts.buffListData[0]);
    }

    static void Buy()
    {
        Boosts.ShowMainUI();
        // Needs at least three boosts in the table, or the index is out of range.
        Boosts.ShowPurchasePanel(Boosts.buffListData[2]);
    }

    void Visit(Action then, string? language = null)
    {
        Language = language;
        OpenSmallZoo();
        OnBoard((2, static () => BadgeManager.Instance.Debug_SkipTutorial()), (0.2f, then));
        Seconds = 11;
    }
}
