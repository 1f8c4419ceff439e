/*
 * Shows the state of the node chain and changes tickets and progress on it. The buttons for
 * tickets and progress go through IfActive, which shows an alert instead of acting when the chain
 * is not active; OpenNps goes without that check. Amounts come from CheatOptions.Current at the
 * moment of the press.
 */
namespace Trovano;

/// <summary>The progress of players whose way through the game is a chain of nodes instead of levels.</summary>
[Option("NPS")]
static class Chain
{
    public static string NpsABGroupId => ABTesting.GetNpsLogicAbTestGroupId();
    /// <summary>
    /// Without a setter the row is plain text, True or False, and not a switch.
    /// </summary>
    public static bool Boost => npsManager.Existing is { IsActive: true } && !ABTesting.DisableBoostedRun;
    public static string EnclosureLogic => ABTesting.UnifiedUpgradeCost ? "New" : "Old";
    public static string NpsProgress => npsManager.Existing is not { IsActive: true } ? "" : ABTesting.NPSLegacyProgression ? "NPS 2.0" : "NPS 1.0";

    public static void OpenNps() => npsManager.Instance.Debug_OpenNps();
    public static void AddTicket() => IfActive(static () => BoostedRunManager.Instance.EarnTickets(CheatOptions.Current.AddTicketCount));
    public static void ClearTicket() => IfActive(static () => BoostedRunManager.Instance.ClearTickets());

    public static void UpdateProgressLevel() => IfActive(static () =>
    {
        npsManager.Instance.DebugUnlockActiveNode(CheatOptions.Current.AddLevel);
        // The new progress is saved before the scene is loaded again.
        Cloud.Provider.Storage.Save();
        Scene.Load("GameScene");
    });

    static void IfActive(Action action)
    {
        if (npsManager.Instance.IsActive) action();
        else OstrixPackage.ShowAlert("", "It is only for nps !!!", "OK");
    }
}
