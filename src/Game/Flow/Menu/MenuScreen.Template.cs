/*
 * Builds the menu's template: a panel with a grid of tiles, the credits in the same panel, and the
 * progress page beside it. Build adds the MenuScreen first, since the click handlers and the
 * fields belong to it. Credits and progress start hidden. The back action, the close button and
 * the one on the progress page all lead to MenuBackPressed.
 */
using static Engine.Anchor;

namespace Trovano;

public sealed partial class MenuScreen
{
    /// <summary>
    /// ShowFeatures computes with these: Around is the panel's height without the tiles, Tallest
    /// its limit, and TileHeight the most a tile may have.
    /// </summary>
    const float Width = 620, Around = 180, Tallest = 1090, TileHeight = 206, TileGap = 18;

    [Template("HUD/MenuScreen")]
    static GameObject Build()
    {
        var screen = Kit.Screen("MenuScreen").ShownIn(HudStates.Menu);
        var menu = screen.Add<MenuScreen>();
        screen.Add<UIBack>(b => b.hideUIEvent.Add(menu, static m => m.MenuBackPressed()));
        screen.Find("Veil")!.Add<ClosesBeside>();
        menu.mainRoot = menu.Tiles();
        menu.creditsRoot = menu.Credits().Hidden();
        menu.progressRoot = ProgressScreen.Build().Hidden();
        menu.progressRoot.Find("Close")!.OnClick(menu, static m => m.MenuBackPressed());
        var version = Kit.Text("Version", "", Theme.Tiny).Wide(Bottom, 24, 26);
        menu.versionText = version.Get<Text>()!;
        // The height of 610 is only a start, as ShowFeatures sets it by the number of rows. It
        // resizes the parent of mainRoot, so the grid must stay a direct child of this panel.
        return screen.With(Kit.Panel("options").At(Centre, 0, 0, Width, 610).And<Entrance>().With(
            menu.title = Kit.Ribbon("", Hue.Blue).Term("menu"),
            Kit.CloseButton().OnClick(menu, static m => m.MenuBackPressed()),
            menu.mainRoot, menu.creditsRoot, version), menu.progressRoot);
    }

    /// <summary>
    /// Keeps three tiles in fields for later use. The two columns must match the division by 2 in
    /// ShowFeatures, which adds its tiles to this grid.
    /// </summary>
    GameObject Tiles()
    {
        moreGameButton = Tile("MoreGames", "gift", Hue.Violet).OnClick(this, static m => m.MoreGamesOstrix());
        chatButton = Tile("Chat", "people", Hue.Orange).OnClick(this, static m => m.DiscordPressed());
        sdkContentGO = Tile("Partners", "puzzle", Hue.Orange).OnClick(this, static m => m.ShowSDKContent());
        return Kit.Grid("root", 2, TileHeight, TileGap).Set<Grid>(static g => g.FillsLastRow = true).Fill(44, 82, 44, 60).With(
            Tile("Settings", "gear", Hue.Blue).OnClick(this, static m => m.ShowSettings()),
            Tile("Progress", "trophy", Hue.Gold).OnClick(this, static m => m.ShowProgress()),
            Tile("Privacy", "lock", Hue.Teal).OnClick(this, static m => m.RightsAgreementsPressed()),
            Tile("Credits", "heart", Hue.Red).OnClick(this, static m => m.ShowCredits()),
            sdkContentGO, moreGameButton, chatButton);
    }

    /// <summary>
    /// The name also gives the term, so "Settings" looks up "menuSettings". The measures equal
    /// those of HomeFaces.Tile, whose tiles stand in the same grid, so change both together.
    /// </summary>
    static GameObject Tile(string name, string icon, Hue hue) =>
        Kit.Panel(name, Look.Card).And<PressedSmaller>().And<Button>().With(
            Kit.Picture("Picture", icon, 108, hue).Fill(8, 8, 8, 58),
            Kit.Text("Label", "", Theme.Head.At(28)).Wide(Bottom, 12, 40, 8, 8)).Term("menu" + name);

    GameObject Credits() => Kit.Box("credits").Fill(44, 70, 44, 60).With(
        Kit.Icon("Heart", "heart", 110).At(Top, 0, 0),
        Kit.Text("Words", "", Theme.Body.At(24), Top, wraps: true).Term("creditsText").Fill(10, 124, 10, 90),
        Kit.Button("Partners", Hue.Pale, "").Term("menuPartners").At(Bottom, 0, 0, 320, 76).OnClick(this, static m => m.ShowPersonInfo()));
}
