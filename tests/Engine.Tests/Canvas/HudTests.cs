/*
 * Builds a large display from a list of paths and drives its animator with a list of triggers. Hud
 * makes the tree, shows only the zoo and attaches the controller from Screens. One test then looks
 * up each path from the root, and the other sets each trigger and reads the state it leads to. New
 * entries in either list are tested without further code.
 */
namespace Engine.Tests.Canvas;

/// <summary>A whole heads-up display: many screens under one animator, most of them hidden, all of them found by path.</summary>
public class HudTests : Fresh
{
    static readonly string[] paths =
    [
        "InputBlocker", "SpecialEventUI", "Splash/Subtitle", "SettingScreen/options/Other",
        "MenuScreen/options/root/UIMenuButton/MoreGames", "MenuScreen/options/root/UIMenuButton/Missions", "MenuScreen/options/root/UIMenuButton/Credits",
        "MenuScreen/options/root/OstrixUIMenuButton", "MenuScreen/options/root/Shop", "MenuScreen/options/root/RedeemCode",
        "MenuScreen/progress/Scroll View/Viewport/Content/Global",
        "Zoo/info/UpgradesView", "Zoo/bar_bot", "Zoo/Ticket/DoublePassengersBar/Button", "Zoo/Ticket/DoublePassengersBar/Text",
        "Zoo/bar_top/Panel/eventButtons", "Zoo/bar_top/Panel/Hats", "Zoo/bar_top/menu/button_under", "Zoo/bar_top/menu/button_topface",
        "MissionScreenStart/EverythingBelow/ZooButton", "MissionRewardsScreen/Rewards/Content",
        "MissionGame/GameView/MissionList/BuffContainer", "MissionZoo/SettingsView/MissionList/Content", "MiddleBars/MissionList/Content",
        "Results/bar_bot/button_Share", "Results/bar_bot/Button_Resume", "Results/bar_top/rightSide/coinDisplay",
        "ReviveOfferBar/Options/yesAd/button_topface", "ReviveOfferBar/Options/yesReviveBird/button_topface/Image",
        "TraderScreen/activeRoot/LayoutGroup/TraderPanel/TraderOptionsRoot",
    ];

    static readonly string[] triggers =
    [
        "appOpen", "zooOpen", "gameStart", "settings", "menu", "trader", "animalCapture", "characterSelect", "characterSelect2", "selfieMode", "selfieTaken",
        "transitioning", "zooShowMissions", "zooHideMissions",
        "gameEnd", "gameEndNoEnergy", "gameEndBoosted", "gameEndAfrTut", "gameEndBars", "gameEndMissions",
        "zooCruiseStart", "zooCruisePassengerCount", "zooCruiseOptions", "zooCruiseOptionsAds", "zooCruisePassengersEntering", "zooCruiseSequenceFinished",
        "zooCruiseIAPEnter", "zooCruiseIAPComplete",
    ];

    static GameObject Hud()
    {
        var hud = Kit.Box("HUD").Fill();
        foreach (string path in paths)
        {
            var at = hud;
            // Reuses a part that an earlier path has made, so "Zoo/bar_bot" and
            // "Zoo/info/UpgradesView" share one "Zoo". Without the lookup there would be several
            // of that name, and a search could end in the wrong one.
            foreach (string name in path.Split('/')) at = at.Find(name) ?? at.Add(Kit.Box(name));
        }
        // Done after the whole tree is built. Only the direct children are switched, and what lies
        // below them is hidden along with them.
        foreach (var screen in hud.Children) screen.On = screen.Name == "Zoo";
        hud.Add<Animator>(a => a.Controller = Screens());
        // The names and levels here must match the "CANVAS/HUD/" with which the test begins its
        // paths.
        Scene.Add(new GameObject("UI")).Add(Kit.Box("CANVAS").And<Engine.Canvas>().With(hud));
        return hud;
    }

    /// <summary>
    /// Makes one state for each trigger on the first layer, named "UI_" and the trigger, and a
    /// second layer for the shop.
    /// </summary>
    static AnimatorController Screens()
    {
        var controller = new AnimatorController();
        var screens = controller.Layer();
        screens.State("begin", new("begin", 1));
        foreach (string trigger in triggers)
        {
            screens.State("UI_" + trigger, new(trigger, 1));
            // The rule names no state to start from, so it holds from whichever one is current.
            // With a blend of 0 the new state is reached at once, and the test can read it after
            // two frames.
            screens.On(trigger, "UI_" + trigger, blend: 0);
        }
        var shop = controller.Layer("Shop");
        shop.State("None", new("none", 1));
        shop.State("ShopActive", new("shop", 1));
        return controller;
    }

    [Fact]
    public void Every_part_is_found_by_its_path_hidden_or_not()
    {
        var hud = Hud();
        var ui = hud.Parent!.Parent!;
        // Compares the last name of the path, such as "UpgradesView" for "Zoo/info/UpgradesView".
        // Most of these parts lie under hidden screens.
        Assert.All(paths, path => Assert.Equal(path.Split('/')[^1], ui.Find("CANVAS/HUD/" + path)?.Name));
        // "Hats" exists, but one level deeper, under "Panel". A search by path must not skip a
        // level.
        Assert.Null(ui.Find("CANVAS/HUD/Zoo/bar_top/Hats"));
    }

    [Fact]
    public void Every_trigger_leads_to_its_screen_and_an_unknown_one_to_none()
    {
        var animator = Hud().Get<Animator>()!;
        // The animator is not reset in between, so each trigger starts from the state of the one
        // before.
        foreach (string trigger in triggers)
        {
            animator.SetTrigger(trigger);
            Frames(2);
            Assert.Equal("UI_" + trigger, animator.State().Name);
        }
        // An unknown trigger is ignored without an exception, and the last state stays.
        animator.SetTrigger("nowhere");
        Frames(2);
        Assert.Equal("UI_" + triggers[^1], animator.State().Name);

        // No layer is given, so Play has to find the state by its name on layer 1. The screen on
        // layer 0 must not change.
        animator.Play("ShopActive");
        Frames(1);
        Assert.Equal(("ShopActive", "UI_" + triggers[^1]), (animator.State(1).Name, animator.State().Name));
    }
}
