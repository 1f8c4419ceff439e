/*
 * Lays out the animator that decides which HUD screens are visible. Hud.Build calls Build once for
 * the HUD it makes and gives the result to the animator. UIController then feeds it triggers and
 * bool parameters, and HudStage compares the name of the current state with each screen's ShownIn
 * list. Three layers run side by side, so the shop and the missions can change without leaving the
 * current screen state.
 */
using static Trovano.UIController;

namespace Trovano;

/// <summary>The states of the HUD, and the triggers that lead to them. A screen is shown in the states that it names.</summary>
static class HudStates
{
    /// <summary>
    /// HudStage matches these names by exact text, so a screen whose ShownIn holds another spelling
    /// stays hidden in that state.
    /// </summary>
    public const string AppOpen = "UI_appOpen", Menu = "UI_menu", Settings = "UI_settings", Trader = "UI_trader", Transitioning = "UI_transitioning",
        CharacterSelect = "UI_characterSelect", CharacterSelect2 = "UI_characterSelect2",
        GameStart = "UI_gameStart", AnimalCapture = "UI_animalCapture", SelfieMode = "UI_selfieMode", SelfieTaken = "UI_selfieTaken",
        GameOver = "UI_gameOver", GameOverBars = "UI_gameOverBars", GameOverMissions = "UI_gameOverMissions",
        ZooOpen = "UI_zooOpen", ZooLevelSelect = "UI_zooLevelSelect", ZooAnimalSelected = "UI_zooAnimalSelected",
        ZooCruiseStart = "UI_zooCruiseStart", ZooCruisePassengerCount = "UI_zooCruisePassengerCount",
        ZooCruisePassengersEntering = "UI_zooCruisePassengersEntering",
        ZooCruiseOptions = "UI_zooCruiseOptions", ZooCruiseOptionsAds = "UI_zooCruiseOptionsAds", ZooCruiseIAPEnter = "UI_zooCruiseIAPEnter";

    /// <summary>
    /// Parameters that are set while something covers the zoo: the map, a pen's panel, the shop, or the note that coins are missing.
    /// </summary>
    public const string Map = "mapShown", Pen = "penSelected", Shop = "shopShown", ShopPrompt = "shopPromptShown";

    /// <summary>
    /// A new trigger needs a row here, since Build makes its transitions on the Screens layer from
    /// this table alone. A state that is only reached by a parameter is added in Build instead.
    /// </summary>
    internal static readonly (string Trigger, string State)[] ways =
    [
        (animTriggerAppStart, AppOpen),
        (animTriggerZooOpen, ZooOpen),
        (animTriggerMenu, Menu),
        (animTriggerSettings, Settings),
        (animTriggerTrader, Trader),
        (animTriggerTransitioning, Transitioning),

        (animTriggerCharacterSelect, CharacterSelect),
        (animTriggerCharacterSelect2, CharacterSelect2),
        (animTriggerGameStart, GameStart),
        (animTriggerAnimalCapture, AnimalCapture),
        (animTriggerSelfieMode, SelfieMode),
        (animTriggerSelfieTaken, SelfieTaken),

        (animTriggerGameEndMissions, GameOverMissions),
        (animTriggerGameEndBars, GameOverBars),
        (animTriggerGameEnd, GameOver),
        (animTriggerGameEndNoEnergy, GameOver),
        (animTriggerGameEndBoosted, GameOver),
        (animTriggerGameEndAfricaTut, GameOver),

        (animTriggerCruiseStart, ZooCruiseStart),
        (animTriggerCruisePassengerCount, ZooCruisePassengerCount),
        (animTriggerCruiseOptions, ZooCruiseOptions),
        (animTriggerCruiseOptionsAds, ZooCruiseOptionsAds),
        (animTriggerCruisePassengersEntering, ZooCruisePassengersEntering),
        (animTriggerCruiseSequenceFinished, ZooOpen),
        (animTriggerZooCruiseIAPEnter, ZooCruiseIAPEnter),
        (animTriggerZooCruiseIAPComplete, ZooOpen),
    ];

    public static AnimatorController Build()
    {
        var controller = new AnimatorController();
        // Every state shares this empty clip of length 0. The states move nothing themselves; on
        // the Screens layer their names are what counts.
        var still = new Clip("still", 0);

        var screens = controller.Layer("Screens");
        // Distinct is needed because states repeat in the table: its 26 rows name 21 states, with
        // UI_gameOver in four rows and UI_zooOpen in three.
        foreach (string state in ways.Select(static w => w.State).Distinct()) screens.State(state, still);
        screens.State(ZooLevelSelect, still);
        screens.State(ZooAnimalSelected, still);
        foreach (var (trigger, state) in ways) screens.On(trigger, state, blend: 0);
        // No trigger leads to these two states. They last as long as their parameter is set.
        screens.When(ZooOpen, ZooLevelSelect, Map, true, blend: 0).When(ZooLevelSelect, ZooOpen, Map, false, blend: 0);
        // The map and the pen are both entered from UI_zooOpen only. Going from one to the other
        // therefore passes through UI_zooOpen, and setting either parameter during a run changes
        // nothing on this layer.
        screens.When(ZooOpen, ZooAnimalSelected, Pen, true, blend: 0).When(ZooAnimalSelected, ZooOpen, Pen, false, blend: 0);

        var shop = controller.Layer("Shop");
        foreach (string state in (string[])["Closed", "ShopActive", "ShopPrompt"]) shop.State(state, still);
        // The prompt and the shop are likewise joined only through Closed: while ShopActive holds,
        // a prompt that appears doesn't change the state until the shop's parameter is false.
        shop.When("Closed", "ShopPrompt", ShopPrompt, true, blend: 0).When("ShopPrompt", "Closed", ShopPrompt, false, blend: 0);
        shop.When("Closed", "ShopActive", Shop, true, blend: 0).When("ShopActive", "Closed", Shop, false, blend: 0);

        var missions = controller.Layer("Missions");
        missions.State("Hidden", still);
        missions.State("Shown", still);
        // These two triggers are absent from the table above, because their states belong to this
        // layer.
        missions.On(animTriggerZooMissionsShow, "Shown", blend: 0).On(animTriggerZooMissionsHide, "Hidden", blend: 0);
        return controller;
    }
}
