namespace Trovano;

/// <summary>Buttons in the zoo's hub that exist only for single stores in China.</summary>
static class LeftMenu
{
    const int Order = 12;

    /// <summary>The page on which the store XIAOMI shows its presents. The publisher names the server.</summary>
    const string WelfarePage = "/act/gamecenter/singlegame/index/170?from=singlegame";

    public static void AddButtons()
    {
        if (OstrixLocalization.IsOperators()) Add("StartPage", "door", ChinaUIManager.Instance.backMainMenu);
        if (OstrixLocalization.IsOppoChannel()) Add("Community", "people", OstrixPackage.OpenCommunity);
        if (OnlineParameter.IsWelfareEnable() && OstrixPackage.GetWelfareHost() is { Length: > 0 } host)
            Add("Welfare", "hearts", () => OstrixPackage.OpenWebPage(host.TrimEnd('/') + WelfarePage));
        if (OnlineParameter.Is4399Exchange()) Add("SignIns", "key", ChinaUIManager.Instance.signIns.Open);
        if (OstrixLocalization.Is4399Channel()) Add("MoreGames", "puzzle", ShowHandOut);
        if (OstrixLocalization.IsVIVOChannel()) AddPrivilege();
    }

    static void Add(string name, string icon, Action open) => HomeButtons.Add(new(name, HomePlace.HubYou, Order, icon) { Click = open });

    /// <summary>Opens the publisher's page with gifts if there is one, else the store's page with other games.</summary>
    static void ShowHandOut()
    {
        if (OnlineParameter.Record<Online4399HandOutData>(OnlineParameConstants.GAME_HANDOUT_4399_DATA).handUrl is { Length: > 0 } page)
            OstrixPackage.OpenWebPage(page);
        else OstrixPackage.ShowMoreGame();
    }

    static void AddPrivilege() => HomeButtons.Add(new("Privilege", HomePlace.HubYou, Order, "coinsPile")
    {
        ToTake = static () => VIVOPrivilegeManager.Instance.IsGet() ? 1 : 0,
        Click = static () => VIVOPrivilegeManager.Instance.Window.Open(),
    });
}
