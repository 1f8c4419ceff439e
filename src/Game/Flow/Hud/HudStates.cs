namespace Trovano;

/// <summary>Where each trigger of the HUD leads. A state has the screens on stage that name it.</summary>
static class HudStates
{
    public const string Map = "mapShown", Pen = "penSelected", Shop = "shopShown", ShopPrompt = "shopPromptShown";

    static readonly (string Trigger, string State)[] ways =
    [
        ("appOpen", "UI_appOpen"),
        ("zooOpen", "UI_zooOpen"),
        ("menu", "UI_menu"),
        ("settings", "UI_settings"),
        ("trader", "UI_trader"),
        ("transitioning", "UI_transitioning"),

        ("characterSelect", "UI_characterSelect"),
        ("characterSelect2", "UI_characterSelect2"),
        ("gameStart", "UI_gameStart"),
        ("animalCapture", "UI_animalCapture"),
        ("selfieMode", "UI_selfieMode"),
        ("selfieTaken", "UI_selfieTaken"),

        ("gameEndMissions", "UI_gameOverMissions"),
        ("gameEndBars", "UI_gameOverBars"),
        ("gameEnd", "UI_gameOver"),
        ("gameEndNoEnergy", "UI_gameOver"),
        ("gameEndBoosted", "UI_gameOver"),
        ("gameEndAfrTut", "UI_gameOver"),

        ("zooCruiseStart", "UI_zooCruiseStart"),
        ("zooCruisePassengerCount", "UI_zooCruisePassengerCount"),
        ("zooCruiseOptions", "UI_zooCruiseOptions"),
        ("zooCruiseOptionsAds", "UI_zooCruiseOptionsAds"),
        ("zooCruisePassengersEntering", "UI_zooCruisePassengersEntering"),
        ("zooCruiseSequenceFinished", "UI_zooOpen"),
        ("zooCruiseIAPEnter", "UI_zooCruiseIAPEnter"),
        ("zooCruiseIAPComplete", "UI_zooOpen"),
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
        missions.On("zooShowMissions", "Shown", blend: 0).On("zooHideMissions", "Hidden", blend: 0);
        return controller;
    }
}
