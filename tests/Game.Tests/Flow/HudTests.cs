/*
 * Checks which screens are on for a given trigger or shop state, and that the wipe comes and goes.
 * The zoo is entered once per test, and the animation or coroutine is then given enough frames to
 * finish before the result is read.
 */
namespace Game.Tests.Flow;

public class HudTests : FreshGame
{
    static UIController Hud => UIController.Instance;

    public HudTests() => EnterTheZoo();

    static void Show(string trigger)
    {
        Hud.InvokeAnimation(trigger);
        Frames(30);
    }

    /// <summary>
    /// The two flags say whether the zoo and the splash are still on. For example,
    /// "characterSelect" leaves both, "characterSelect2" hides only the splash, and "menu" hides
    /// both.
    /// </summary>
    [Theory]
    [InlineData("appOpen", true, true)]
    [InlineData("characterSelect", true, true)]
    [InlineData("characterSelect2", true, false)]
    [InlineData("settings", true, false)]
    [InlineData("menu", false, false)]
    [InlineData("transitioning", false, false)]
    [InlineData("zooOpen", true, false)]
    public void A_trigger_leaves_or_hides_the_zoo_and_the_splash(string trigger, bool zoo, bool splash)
    {
        Show(trigger);
        Assert.Equal((zoo, splash), (Hud.zoo!.Object.On, Hud.splash!.On));
    }

    [Theory]
    [InlineData("menu", "UI_menu", "MenuScreen")]
    [InlineData("settings", "UI_settings", "SettingScreen")]
    [InlineData("gameStart", "UI_gameStart", "Run")]
    public void A_screen_is_on_stage_as_long_as_the_HUD_is_in_its_state(string trigger, string state, string screen)
    {
        var shown = Hud.uiAnim!.Object.Find(screen)!;
        // Makes sure that the trigger, and not the starting state, puts the screen on stage.
        Assert.False(shown.On);
        Show(trigger);
        Assert.Equal((state, true), (HudState(), shown.On));
        Show("zooOpen");
        Assert.False(shown.On);
    }

    [Fact]
    public void The_shop_opens_on_the_map_but_not_during_a_cruise()
    {
        Hud.shopUI = Hud.uiAnim!.Object.Add(Kit.Box("Shop").Hidden()).Add<ShopUI>();
        var ship = ZooAirshipManager.Instance.GetAirship()!;
        // The state is set by hand, so no real cruise has to be flown. During it the request to
        // open the shop has no effect.
        ship.currentState = ZooAirshipState.CRUISE;
        Hud.ShowShop();
        Assert.False(Hud.shopUI.Object.On);
        ship.currentState = ZooAirshipState.INTERACTABLE;
        Hud.ShowLevelSelect();
        Hud.ShowShop();
        Assert.True(Hud.shopUI.Object.On);
        Hud.HideShop();
        // The shop was opened from the map, and closing it leaves the zoo switched on.
        Assert.Equal((false, true), (Hud.shopUI.Object.On, Hud.zoo!.Object.On));
    }

    [Fact]
    public void The_wipe_covers_everything_and_goes_away_again()
    {
        Hud.Run(Hud.LoadingScreenIn(Colour.Black, 0.2f, showMissions: false, showHint: true));
        // 0.2 seconds are 12 frames, and two more allow for the start. By then the wipe is opaque
        // and the hint fully white.
        Frames(14);
        Assert.Equal((1f, Colour.White), (Hud.screenWipe!.Colour.A, Hud.hintText!.Colour));
        Hud.Run(Hud.LoadingScreenOut(Colour.Black, 0.2f, false));
        Frames(14);
        // It is not enough for the wipe to be transparent: its object must be switched off.
        Assert.False(Hud.screenWipe.Object.On);
    }
}
