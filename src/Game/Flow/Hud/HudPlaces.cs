namespace Trovano;

/// <summary>
/// Places under the HUD that features find by their paths, to hang something in. They are there even while the screen
/// around them is not.
/// </summary>
static class HudPlaces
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

    public static void Complete(GameObject hud)
    {
        foreach (string path in paths)
        {
            var place = hud;
            foreach (string name in path.Split('/')) place = place.Find(name) ?? place.Add(Kit.Box(name).Fill());
        }
    }
}
