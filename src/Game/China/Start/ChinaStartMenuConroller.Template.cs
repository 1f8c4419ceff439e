/*
 * Builds the start page in code, under the template path that ChinaUIManager's start window names.
 * Build creates the component first, then the buttons, whose clicks call its methods or open a web
 * page directly. On the way it stores in the component's fields the objects that are not shown in
 * every case. OnCreate and ShowTheWayIn later switch these on or off by store, online settings and
 * sign-in, so everything is built here, even what a store never shows.
 */
using static Engine.Anchor;

namespace Trovano;

public sealed partial class ChinaStartMenuConroller
{
    /// <summary>
    /// The space between the page buttons. Five buttons have four gaps, 4 × 16 = 64 of the row's
    /// 680, which leaves 616, or about 123 for each.
    /// </summary>
    const float Gap = 16;

    [Template("Ostrix/Prefabs/UI/China/ChinaStartScreen")]
    static GameObject Build()
    {
        var screen = Kit.Box("ChinaStartScreen").Fill();
        // Needed before the children, which pass it to their clicks and fill its fields. OnCreate
        // uses those fields without a null check, so a field left out here would fail there.
        var menu = screen.Add<ChinaStartMenuConroller>();
        // Some children overlap on purpose. StartGame and ChannelLogin lie at nearly the same
        // height, and ShowTheWayIn turns on just one of them. Disclaimer and Properties have the
        // same place, 16 to the right of Ages (20 + 190 + 16 = 226), and each depends on its own
        // store check.
        return screen.With(
            Kit.Button("StartGame", Hue.Green, "", style: Theme.Hero.At(50)).Term("startPlay").Main().At(Bottom, 0, 254, 380, 118)
                .OnClick(menu, static m => m.StartGame()).Is(out menu.startGameButton),
            Kit.Row("ChannelLogin", 30, Centre).At(Bottom, 0, 256, 690, 112).With(
                Account("QQ", "signInQQ", Hue.Blue).OnClick(menu, static m => m.ChooseAccount(OstrixPackage.LoginType.TencentQQ)),
                Account("Wechat", "signInWechat", Hue.Green).OnClick(menu, static m => m.ChooseAccount(OstrixPackage.LoginType.TencentWechat))
                    .Is(out menu.wechat),
                Account("Guest", "signInGuest", Hue.Pale).OnClick(menu, static m => m.ChooseAccount(OstrixPackage.LoginType.TencentTourists))
                    .Is(out menu.guest)).Is(out menu.channelLogin),
            Kit.Row("Pages", Gap, Centre).At(Bottom, 0, 118, 680, 116).With(
                Page("Settings", "gear", "settings").OnClick(menu, static m => m.ShowSittingMenu()),
                Page("Help", "book", "startHelp").OnClick(menu, static m => m.ShowHelp()),
                Page("About", "scroll", "startAbout").OnClick(menu, static m => m.ShowAbout()),
                Page("MoreGames", "gift", "startMore").OnClick(menu, static m => m.ShowMoreGames()).Is(out menu.mregameObj),
                Page("Leave", "door", "startLeave").OnClick(menu, static m => m.QuitGame())),
            Kit.Panel("Filing", Look.Glass).At(Bottom, 0, 28, 640, 58).And<Button>()
                .OnClick(static () => OstrixPackage.OpenWebPage(OstrixPackage.GetGongXinBuLink())).With(
                    Kit.Text("Words", "", Theme.Small.In(Colour.White)).Term(FilingTerm).Fill(16, 0, 120, 0),
                    Kit.Text("Version", OstrixPackage.GetVersionName(), Theme.Small.In(Colour.White), Right).At(Right, -20, 0, 100, 40)),
            Note("Ages", "startAges").OnClick(static () => OstrixPackage.OpenWebPage("page:Ages")).At(TopLeft, 20, -20, 190, 64).Is(out menu.ageTipsObj),
            Note("Disclaimer", "startDisclaimer").OnClick(static () => OstrixPackage.OpenWebPage("page:Disclaimer"))
                .At(TopLeft, 226, -20, 230, 64).Is(out menu.disclaimerObj),
            Note("Properties", "startProperties").OnClick(static () => OstrixPackage.OpenWebPage("page:Properties"))
                .At(TopLeft, 226, -20, 230, 64).Is(out menu.propertiesObj));
    }

    /// <summary>The text with the game's official registration. One store has its own.</summary>
    static string FilingTerm => ChinaTexts.Term + (OstrixLocalization.IsDouyinChannel() ? "VERSION_ICP_BRINDELL" : "VERSION_ICP");

    static GameObject Page(string name, string icon, string term) => Kit.SideButton(name, icon, "").Term(term);

    static GameObject Note(string name, string term) => Kit.Button(name, Hue.Pale, "", style: Theme.Label.At(24)).Term(term);

    /// <summary>
    /// Three of these with two gaps of 30 take 3 × 200 + 60 = 660 of the row's 690. QQ needs no
    /// field, because OnCreate hides only the other two.
    /// </summary>
    static GameObject Account(string name, string term, Hue hue) => Kit.Button(name, hue, "", style: Theme.Big.At(34)).Term(term).Main().Sized(200, 108);
}
