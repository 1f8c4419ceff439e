namespace Trovano;

/// <summary>
/// Scenes with the whole game behind them. First one of these opens it; then it passes its own title, and does what is to be looked at.
/// </summary>
abstract class GameScenes : Scenes
{
    /// <summary>Of a player who has just answered the first questions, or of the save that was prepared before.</summary>
    protected void OpenGame()
    {
        Camera.Object.On = false;
        OstrixPrivacyPolicy.CountAsAnswered();
        Show(Resources.Build("Scenes/GameScene")!);
    }

    /// <summary>With an airship of this level, on which every species of the deck is owned and has a pen.</summary>
    protected void OpenZoo(int airshipLevel, int skins = 3, Func<int, int>? penLevel = null, GenusName[]? only = null)
    {
        OpenGame();
        ReadyZoo.Build(airshipLevel, skins, penLevel, only);
    }

    /// <summary>For windows that cover most of it: it is there sooner.</summary>
    protected void OpenSmallZoo() => OpenZoo(6, skins: 1, static _ => 2, [GenusName.buffalo, GenusName.zebra]);

    /// <summary>With so many levels in each world of a farther ship, and the first ship at the level that opens them.</summary>
    protected void OpenZoo(ZooAirshipType ship, int firstShip, int[] levels, int skins = 3)
    {
        OpenGame();
        ReadyZoo.BuildFarther(ship, firstShip, levels, skins);
    }

    /// <summary>As soon as the zoo's buttons are there.</summary>
    protected void OnArrival(Action then) => Show(new GameObject("visit").And<ZooVisit>(v => v.then = then));

    /// <summary>Once the ship lies still: each thing so many seconds after the one before.</summary>
    protected void OnBoard(params (float After, Action Act)[] plan) => OnBoard(ZooAirshipType.REGULAR, plan);

    protected void OnBoard(ZooAirshipType ship, params (float After, Action Act)[] plan) =>
        Show(new GameObject("guest").And<ZooGuest>(g => (g.ship, g.plan) = (ship, plan)));
}
