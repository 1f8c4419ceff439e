namespace Trovano;

/// <summary>
/// Base class for scenes that need the whole game. A scene first opens the game, which then passes its own title, and says what is to be
/// done after that.
/// </summary>
abstract class GameScenes : Scenes
{
    /// <summary>Null for the language in which pictures were asked for.</summary>
    protected static string? Language { set => Texts.Language = value ?? Application.SystemLanguage; }

    /// <summary>Opens the game for a player who has just answered the first questions, or with the save that was prepared before.</summary>
    protected void OpenGame()
    {
        Camera.Object.On = false;
        OstrixPrivacyPolicy.CountAsAnswered();
        Show(Resources.Build("Scenes/GameScene")!);
    }

    /// <summary>Opens the game with an airship of this level. The player owns every species of its deck, each with a pen.</summary>
    protected void OpenZoo(int airshipLevel, int skins = 3, Func<int, int>? penLevel = null, GenusName[]? only = null)
    {
        OpenGame();
        ReadyZoo.Build(airshipLevel, skins, penLevel, only);
    }

    /// <summary>Opens the game with only two pens, which is quicker. Enough for windows that cover most of the zoo.</summary>
    protected void OpenSmallZoo() => OpenZoo(6, skins: 1, static _ => 2, [GenusName.buffalo, GenusName.zebra]);

    /// <summary>
    /// Opens the game with a farther airship that has these levels in its worlds. The first airship has the level that unlocks them.
    /// </summary>
    protected void OpenZoo(ZooAirshipType ship, int firstShip, int[] levels, int skins = 3)
    {
        OpenGame();
        ReadyZoo.BuildFarther(ship, firstShip, levels, skins);
    }

    /// <summary>Does this as soon as the buttons of the zoo are there.</summary>
    protected void OnArrival(Action then) => Show(new GameObject("visit").And<ZooVisit>(v => v.then = then));

    /// <summary>Does these things one after the other once the airship has arrived. Each waits this many seconds after the one before.</summary>
    protected void OnBoard(params (float After, Action Act)[] plan) => OnBoard(ZooAirshipType.REGULAR, plan);

    protected void OnBoard(ZooAirshipType ship, params (float After, Action Act)[] plan) =>
        Show(new GameObject("guest").And<ZooGuest>(g => (g.ship, g.plan) = (ship, plan)));
}
