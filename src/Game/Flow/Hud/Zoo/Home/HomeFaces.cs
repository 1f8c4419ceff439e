/*
 * Builds the GameObject that shows a HomeButton, in a different shape for each place. Each shape
 * passes its frame and a list of parts to Face, which adds the HomeUI and then builds the parts.
 * While they are built, the parts store themselves in the fields of that HomeUI, and HomeUI.Ask
 * later switches them by what the button returns. A field that a shape leaves unset stays null,
 * and HomeUI skips it.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>How the buttons look in their different places: a picture, a line below it, and a mark on the picture's corner.</summary>
static class HomeFaces
{
    /// <summary>
    /// ZooScreen uses BarWidth for its own buttons in the lower bar too. Lines of text in the hub
    /// are 8 narrower than a Cell: 138 - 8 = 130.
    /// </summary>
    public const float Width = 108, Height = 112, BarWidth = 100, Cell = 138, ShortCell = 116;

    /// <summary>A button in the columns at the sides.</summary>
    public static GameObject Side(HomeButton button) => Face(button, Kit.TouchArea(button.Name).Sized(Width, Height), markAside: 40, static ui =>
    [
        Icon(ui, 88).At(Top, 0, 2),
        Name(ui, Theme.Number.At(24)).At(Bottom, 0, 2, 124, 30),
        .. Clocks(ui, 98, 2),
    ]);

    /// <summary>A button in the lower bar.</summary>
    public static GameObject Place(HomeButton button) => Face(button, Kit.TouchArea(button.Name), markAside: 34, static ui =>
    [
        Icon(ui, 76).At(Top, 0, -2),
        Name(ui, Theme.Head.At(22)).Wide(Bottom, 10, 28, 2, 2),
        .. Clocks(ui, 88, 8),
    ]);

    /// <summary>A button in the panel behind "More".</summary>
    public static GameObject InHub(HomeButton button) => Face(button, Kit.TouchArea(button.Name), markAside: 36, static ui =>
    [
        Icon(ui, 78).At(Top, 0, -2),
        Name(ui, Theme.Head.At(21)).At(Top, 0, -80, Cell - 8, 28),
        CountdownText.Build(() => ui.SecondsLeft).At(Top, 0, -105, Cell - 8, 24).Is(out ui.clock),
        CountdownText.Build(() => ui.SecondsAway).At(Top, 0, -105, Cell - 8, 24).Is(out ui.wait),
        ui.Button.Progress is null ? null : Kit.Bar("Progress", 0, Hue.Green).At(Top, 0, -110, 100, 18).Is(out ui.progress),
    ]).Set<HomeUI>(static ui => ui.IsInHub = true);

    /// <summary>
    /// The button must have Over set, since the bubble takes its place from there. It has no name
    /// and no clock.
    /// </summary>
    public static GameObject Bubble(HomeButton button) => Face(button, Kit.Panel(button.Name, Look.Bubble).Sized(84, 80), markAside: 30,
        static ui => [Icon(ui, 66).At(Centre, 0, 1)]).And<OverWorld>(o => o.Place = button.Over!);

    /// <summary>A tile in the menu.</summary>
    public static GameObject Tile(HomeButton button) => Face(button, Kit.Panel(button.Name, Look.Card), markAside: 96, static ui =>
    [
        Kit.Picture("Picture", ui.Button.Icon, 108, Hue.Violet).Fill(8, 8, 8, 58).Is(out ui.picture),
        Name(ui, Theme.Head.At(28)).Wide(Bottom, 12, 40, 8, 8),
    ]);

    static GameObject Face(HomeButton button, GameObject face, float markAside, Func<HomeUI, GameObject?[]> parts)
    {
        // The HomeUI must have its Button before parts(ui) runs, because the parts read the icon,
        // the term and Progress from it at once.
        var ui = face.And<PressedSmaller>().Add<HomeUI>(u => u.Button = button);
        return face.With(parts(ui)).OnClick(ui, static u => u.OnButtonClick()).With(Kit.Box("Mark").At(Top, markAside, -12, 0, 0).With(
            Marks.Count(() => ui.ToTake).At(Centre, 0, 0, 0, 0),
            Marks.New(() => ui.ToTake <= 0 && ui.IsNew).At(Centre, -4, 4, 0, 0)));
    }

    /// <summary>
    /// Keeps the image in ui.icon, so that HomeUI.OnEnable can exchange its sprite.
    /// </summary>
    static GameObject Icon(HomeUI ui, float size)
    {
        var icon = Kit.Icon("Icon", ui.Button.Icon, size).Is(out ui.icon);
        if (ui.Button.Beckons is { } beckons) icon.Add<Beckoning>(b => b.IsCalling = beckons);
        return icon;
    }

    static GameObject Name(HomeUI ui, TextStyle style) => Kit.Text("Label", "", style).Term(ui.Button.Term).Is(out ui.label);

    /// <summary>
    /// Both pills stand on the same spot, which works because HomeUI.Ask turns on one at most: with
    /// SecondsLeft 0 and SecondsAway 500 only the second shows, and with 60 and 500 only the first.
    /// </summary>
    static GameObject[] Clocks(HomeUI ui, float width, float y) =>
    [
        Marks.Clock(() => ui.SecondsLeft).At(Bottom, 0, y, width).Hidden().Is(out ui.clock),
        Marks.Wait(() => ui.SecondsAway).At(Bottom, 0, y, width).Hidden().Is(out ui.wait),
    ];
}
