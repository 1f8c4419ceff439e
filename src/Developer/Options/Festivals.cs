/*
 * Changes the running festival, its puzzle pieces and the pass for new players. Festivals.Event is
 * the common way in: it finds the active event for the chosen SpecialEventId, and without one the
 * buttons that use it do nothing. Token changes go through Change, which also sends the
 * notification, while the pass for new players is looked up by its own id.
 */
namespace Trovano;

[Option("SpecialEvent")]
static class Festivals
{
    /// <summary>
    /// Internal, so that Puzzles can use it without it becoming a row, since Option.Offered takes
    /// only public members.
    /// </summary>
    internal static SpecialEventBase? Event => SpecialEventManager.Existing?.GetActiveEvent(CheatOptions.Current.SpecialEventId, strict: true);

    public static bool ForceCommonBP
    {
        get => CheatOptions.Current.ForceCommonBP;
        set
        {
            // Setting the same value again must not load the scene again.
            if (value == ForceCommonBP) return;
            CheatOptions.Current.ForceCommonBP = value;
            Preferences.Save();
            Scene.Load("GameScene");
        }
    }

    /// <summary>Adds tokens to the festival. For a pass the daily limit is ignored.</summary>
    public static void AddEventTokens() => Change(static special =>
    {
        if (special is SpecialEventBattlePass pass) pass.data.EarnTokenExp(CheatOptions.Current.AddTokensCount, useLimit: false);
        else special.EarnTokens(CheatOptions.Current.AddTokensCount);
    });

    public static void CleanEventTokens() => Change(static special =>
    {
        (special as SpecialEventBattlePass)?.data.ResetAllData();
        // Read after the reset above, so for a pass only what is still counted then is spent. For
        // other festivals this is the only step.
        special.SpendTokens(special.tokensCollected.Value);
    });

    /// <summary>Begins another day of the festival, with its gifts and missions.</summary>
    public static void OpenNewDay()
    {
        if (Event is not { } special) return;
        // The stored day is set to yesterday before SetNewDay runs: if today is day 120, it
        // becomes 119. The login is counted last, when the new day has begun.
        special.eventDays.Value = EventTimer.Instance.GetCurrentLocalDays() - 1;
        special.SetNewDay();
        EventMissionManager.Instance.UpdateMissionData(EventMissionType.Login, save: true);
    }

    static void Change(Action<SpecialEventBase> change)
    {
        if (Event is not { } special) return;
        change(special);
        // Sent after the change, so that listeners find the new numbers. It goes out for every
        // kind of festival, not just for a pass.
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.BATTLEPASS_LEVEL_UPDATE);
    }
}

[Option("SpecialEvent/Puzzle")]
static class Puzzles
{
    /// <summary>Adds pieces of a puzzle. Only a festival with pictures has them.</summary>
    public static void AddPuzzle() => (Festivals.Event as SpecialEventPuzzle)?.AddPuzzle(CheatOptions.Current.AddPuzzleId, CheatOptions.Current.AddPuzzleCount);
}

[Option("SpecialEvent/NewPlayerBP")]
static class FirstPass
{
    /// <summary>Lets the player begin the pass for new players again.</summary>
    public static void ResetNewPlayerBP()
    {
        if (SpecialEventManager.Instance.GetActiveEvent(NewPlayerBPOnlineData.Id, strict: true) is not SpecialEventNewPlayerBP pass)
        {
            Log.Warning($"{nameof(ResetNewPlayerBP)}: Could not find or cast SpecialEventNewPlayerBP");
            return;
        }
        (pass.onlineData as NewPlayerBPOnlineData)?.Reset();
        pass.data.ResetAllData();
        Log.Info($"{nameof(ResetNewPlayerBP)}: Successfully reset NewPlayerBP - availability and all player unlocks/progression cleared");
        Scene.Load("GameScene");
    }
}
