namespace Trovano;

/// <summary>Shows a new pass once, but not on a start on which other events say goodbye.</summary>
public static class BattlePassSeasonIntroService
{
    static readonly PerGame<GameWindow> window = new(static () => new("BattlePassIntro"));

    public static Steps PopupQueue()
    {
        if (EventEnds.Instance.HasSaidGoodbye || SpecialEventManager.Instance.GetEvent<SpecialEventBattlePass>() is not { } pass
            || !pass.IsEventUnlocked() || pass.data.IsIntroduced)
            yield break;
        window.Value.Open<BattlePassIntroScreen>()?.Show(pass);
        while (window.Value.IsOpen) yield return Waits.NextFrame;
        // Not before, because whoever leaves the game or the zoo meanwhile has not read it.
        pass.data.IsIntroduced = true;
        Cloud.Provider.Storage.Save();
    }
}
