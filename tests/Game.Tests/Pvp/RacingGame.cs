namespace Game.Tests.Pvp;

/// <summary>Tests of races, with a player who has an account on the game's server.</summary>
public abstract class RacingGame : FreshGame
{
    protected static PVPManager Races => PVPManager.Instance;
    protected static PVPDataController Data => Races.data;

    protected static void LogIn()
    {
        Data.CreateID();
        Races.GetSeasonConfig(null);
        PlayUntil(Races.IsEnable, atMost: 5);
    }

    /// <summary>Goes from the zoo into a race until the rider is in the saddle.</summary>
    protected static void SetOut()
    {
        Races.StartMatching();
        if (Scene.First<Hand>() is null)
            Scene.Add(new GameObject("hand") { SurvivesLoads = true }.And<Hand>(static hand => hand.finger = new(new Clumsiness(0.2f, new Dice(1)))));
        PlayUntil(static () => PVPManager.IsRacing && Player.Instance.state == PlayerState.riding, atMost: 40);
    }

    protected static PVPResultUI FallAndSeeTheResult()
    {
        PlayUntil(static () => Scene.First<PVPResultUI>() is not null && Races.record!.sortedResult.Count > 0, atMost: 400);
        PlayUntil(static () => Scene.First<PVPResultUI>()!.Object.FindDescendant("Content") is { Shown: true }, atMost: 10);
        return Scene.First<PVPResultUI>()!;
    }

    protected static void GoHome()
    {
        Scene.First<PVPResultUI>()!.ButtonHome();
        ArriveAtHome();
        PlayUntil(static () => HudState() == "UI_zooOpen", atMost: 20);
    }
}
