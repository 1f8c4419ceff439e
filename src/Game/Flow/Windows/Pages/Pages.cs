using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// The two frames that all full screens share. A book is a panel for lists and grids; a stage shows a living model in a light, above a
/// drawer. Both have the player's purses on the upper left and the close button on the upper right, where the zoo has its menu. Windows use
/// them through <see cref="WindowScreen"/>.
/// </summary>
public static class Pages
{
    const float Side = 22, FromTop = 146, FromBottom = 24, Light = 1520, WideLight = 2400;

    /// <summary>
    /// In a wide window a book also takes this part of the room beside the canvas. Its lists then have several columns, none narrower than
    /// <see cref="NarrowestRow"/>.
    /// </summary>
    const float PartBeside = 0.8f;

    public const float NarrowestRow = 600;

    /// <summary>The width of a book in a tall window.</summary>
    public const float Width = 676;

    /// <summary>The height of a book that doesn't grow with the window.</summary>
    public const float Height = 1280 - FromTop - FromBottom;

    public const float FooterHeight = 118;

    /// <summary>How far a model on the stage may reach down behind the drawer.</summary>
    internal const float BehindDrawer = 60;

    /// <summary>
    /// Parts go into "Panel" and begin 72 below its upper edge. A book that grows with the window is for a list that goes on behind the
    /// footer.
    /// </summary>
    /// <param name="isWide">True if its lists get wider in a wide window.</param>
    internal static GameObject Book(string name, string title, Hue hue, Purse[] purses, bool grows = false, bool isWide = false)
    {
        var panel = Kit.Panel("Panel");
        if (grows) panel.Fill(Side, FromTop, Side, FromBottom);
        else panel.Wide(Centre, (FromBottom - FromTop) / 2, Height, Side, Side);
        if (isWide) panel.Widened(PartBeside);
        return Kit.Box(name).Fill().With(
            Backdrop(Hue.Violet), Kit.Panel("Rays", Look.Rays).At(Top, 0, WideLight / 2 - 150, WideLight, WideLight),
            Purse.Row(purses), Close(),
            panel.And<Entrance>().With(Kit.Ribbon("", hue, 420).Term(title)));
    }

    /// <summary>Parts of a book that belong together. They stand one below the other, or on two pages side by side where there is room.</summary>
    /// <param name="left">The indices of the parts that stand on the left page.</param>
    public static GameObject Spread(float gap, int[] left, params GameObject[] parts) =>
        Kit.Box("Spread").With(parts).And<Spread>(s => (s.Gap, s.Left) = (gap, [.. left.Select(place => parts[place])]));

    /// <summary>Parts go into "Stage" and are fastened to the lower edge, like the light behind them.</summary>
    internal static GameObject Stage(string name, Hue hue, Purse[] purses, float lightAt) => Kit.Box(name).Fill().With(
        Backdrop(hue), Kit.Box("Stage").Fill().With(Kit.Panel("Rays", Look.Rays, hue).At(Bottom, 0, lightAt - Light / 2, Light, Light)),
        Purse.Row(purses), Close());

    static GameObject Backdrop(Hue hue) =>
        Kit.Panel("Backdrop", Look.Plain).Tinted(Colour.Lerp(hue.Edge, Colour.Hex("2a1a6c"), 0.2f)).Everywhere().And<Curtain>();

    static GameObject Close() => Kit.RoundButton("Close", Hue.Red, "close", 68).SaysNo().At(TopRight, -16, -14).Outermost();

    /// <summary>
    /// A panel from the window's lower edge up to this height, on which the footer lies. In a wide window it stands beside the light.
    /// </summary>
    public static GameObject Drawer(float height, params ReadOnlySpan<GameObject?> parts) =>
        Kit.Panel("Drawer", Look.LowerBar).Wide(Bottom, 0, height).InWide(Right).With(parts);

    /// <summary>The bar at the bottom with the main button, at the place where the zoo has "Play". Smaller buttons may stand beside it.</summary>
    public static GameObject Footer(GameObject main, GameObject? left = null, GameObject? right = null, float width = 300) =>
        Kit.Panel("Footer", Look.LowerBar).Wide(Bottom, 0, FooterHeight).With(
            left?.At(Bottom, -width / 2 - 92, 20, 84, 84), right?.At(Bottom, width / 2 + 92, 20, 84, 84),
            main.Main().At(Bottom, 0, 26, width, 112));

    /// <summary>
    /// Shows the footer only while one of its buttons is shown, for pages whose buttons change. With a footer the list gets a margin at its
    /// end, so that its last row can be scrolled above the button.
    /// </summary>
    /// <param name="above">How far the list's lower edge is above that of the book.</param>
    /// <returns>Whether the footer is shown.</returns>
    public static bool FitFooter(GameObject page, ScrollView list, float above)
    {
        const float overTheButton = 146;
        var footer = page.Find("Footer")!;
        footer.On = footer.All<Button>(hidden: true).Exists(static button => button.Object.On);
        var rows = list.Content.Get<Column>()!;
        rows.Margin = rows.Margin with { Bottom = footer.On ? overTheButton - FromBottom - above : 0 };
        return footer.On;
    }

    /// <summary>A reward: a picture with its amount over the lower edge.</summary>
    public static GameObject Reward(string icon, string amount, float size = 84) => Reward(Kit.Icon("Icon", icon, size * 0.86f), amount, size);

    public static GameObject Reward(GameObject picture, string amount, float size = 84) => Kit.Box("Reward").Sized(size, size).With(
        picture.At(Top, 0, 2),
        Kit.Text("Amount", amount, Theme.Number.At(size * 0.29f)).Wide(Bottom, -2, size * 0.36f, -6, -6));

    /// <summary>Tabs with their pages, for a book. The first one is open. The mark on a tab tells what waits on its page.</summary>
    public static GameObject Tabs(params ReadOnlySpan<(string Term, GameObject Sheet, GameObject? Mark)> tabs) => Tabs<TabItemView>(tabs);

    /// <summary>Tabs of a class of their own, with their pages.</summary>
    public static GameObject Tabs<T>(params ReadOnlySpan<(string Term, GameObject Sheet, GameObject? Mark)> tabs) where T : TabItemView, new()
    {
        const float top = 78, height = 62, inside = 50;
        var row = Kit.Row("Tabs", 8).Set<Engine.Row>(static r => r.InOrder = true).Wide(Top, -top, height, inside, inside);
        var sheets = Kit.Box("Sheets").Fill();
        var view = row.Add<TabView>();
        foreach (var (term, sheet, mark) in tabs)
        {
            var tab = Kit.Tab(term, "");
            foreach (var face in tab.Children) face.Term(term);
            row.Add(tab.With(mark?.At(TopRight, -14, 2)));
            sheets.Add(sheet);
            view._tabList.Add(tab.Add<T>(t =>
                (t._tabButton, t._selected, t.panelContent) = (tab.Find("Unselected")!.Get<Button>(), tab.Find("Selected"), sheet)));
        }
        return Kit.Box("Pages").Fill().With(sheets, row);
    }

    /// <summary>The page of a tab.</summary>
    public static GameObject Sheet(string name, params ReadOnlySpan<GameObject?> parts) => Kit.Panel(name, Look.Sheet).Fill(28, 136, 28, 30).With(parts);
}
