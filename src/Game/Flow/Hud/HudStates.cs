using static Trovano.UIController;

namespace Trovano;

/// <summary>Where each trigger of the HUD leads. A state has the screens on stage that name it.</summary>
static class HudStates
{
    public const string Map = "mapShown", Pen = "penSelected", Shop = "shopShown", ShopPrompt = "shopPromptShown";

    static readonly (string Trigger, string State)[] ways =
    [
        (animTriggerAppStart, "UI_appOpen"),
        (animTriggerZooOpen, "UI_zooOpen"),
        (animTriggerMenu, "UI_menu"),
        (animTriggerSettings, "UI_settings"),
        (animTriggerTrader, "UI_trader"),
        (animTriggerTransitioning, "UI_transitioning"),

        (animTriggerCharacterSelect, "UI_characterSelect"),
        (animTriggerCharacterSelect2, "UI_characterSelect2"),
        (animTriggerGameStart, "UI_gameStart"),
        (animTriggerAnimalCapture, "UI_animalCapture"),
        (animTriggerSelfieMode, "UI_selfieMode"),
        (animTriggerSelfieTaken, "UI_selfieTaken"),

        (animTriggerGameEndMissions, "UI_gameOverMissions"),
        (animTriggerGameEndBars, "UI_gameOverBars"),
        (animTriggerGameEnd, "UI_gameOver"),
        (animTriggerGameEndNoEnergy, "UI_gameOver"),
        (animTriggerGameEndBoosted, "UI_gameOver"),
        (animTriggerGameEndAfricaTut, "UI_gameOver"),

        (animTriggerCruiseStart, "UI_zooCruiseStart"),
        (animTriggerCruisePassengerCount, "UI_zooCruisePassengerCount"),
        (animTriggerCruiseOptions, "UI_zooCruiseOptions"),
        (animTriggerCruiseOptionsAds, "UI_zooCruiseOptionsAds"),
        (animTriggerCruisePassengersEntering, "UI_zooCruisePassengersEntering"),
        (animTriggerCruiseSequenceFinished, "UI_zooOpen"),
        (animTriggerZooCruiseIAPEnter, "UI_zooCruiseIAPEnter"),
        (animTriggerZooCruiseIAPComplete, "UI_zooOpen"),
    ];

    public static AnimatorController Build()
    {
        var controller = new AnimatorController();
        var still = new Clip("still", 0);

        var screens = controller.Layer("Screens");
        foreach (string state in ways.Select(static w => w.State).Distinct()) screens.State(state, still);
        screens.State("UI_zooLevelSelect", still);
        screens.State("UI_zooAnimalSelected", still);
        foreach (var (trigger, state) in ways) screens.On(trigger, state, blend: 0);
        // No trigger leads to these two: they hold as long as their layer is shown.
        screens.When("UI_zooOpen", "UI_zooLevelSelect", Map, true, blend: 0).When("UI_zooLevelSelect", "UI_zooOpen", Map, false, blend: 0);
        screens.When("UI_zooOpen", "UI_zooAnimalSelected", Pen, true, blend: 0).When("UI_zooAnimalSelected", "UI_zooOpen", Pen, false, blend: 0);

        var shop = controller.Layer("Shop");
        foreach (string state in (string[])["Closed", "ShopActive", "ShopPrompt"]) shop.State(state, still);
        shop.When("Closed", "ShopPrompt", ShopPrompt, true, blend: 0).When("ShopPrompt", "Closed", ShopPrompt, false, blend: 0);
        shop.When("Closed", "ShopActive", Shop, true, blend: 0).When("ShopActive", "Closed", Shop, false, blend: 0);

        var missions = controller.Layer("Missions");
        missions.State("Hidden", still);
        missions.State("Shown", still);
        missions.On(animTriggerZooMissionsShow, "Shown", blend: 0).On(animTriggerZooMissionsHide, "Hidden", blend: 0);
        return controller;
    }
}
