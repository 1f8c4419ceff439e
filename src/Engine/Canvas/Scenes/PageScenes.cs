/*
 * Puts buttons, counters, controls, cards and messages on a single page, so that a part that does
 * not match the rest stands out. WholeKit lays the ground and then builds one column from top to
 * bottom. Buttons makes its rows of buttons, Controls makes the panel on the cloth, and the week
 * of gifts is borrowed from CardScenes.
 */
using static Engine.Anchor;

namespace Engine;

sealed class PageScenes : KitScenes
{
    /// <summary>Shows one of every part on one screen, to see whether they match.</summary>
    [Scene]
    void WholeKit()
    {
        Ground();
        // Made ahead of the page because it is needed twice: in the second row, and again at the
        // end to be pressed.
        var pressed = Kit.Button("Pressed", Hue.Green, "Pressed");
        // Sheet is not used because its column is too loose for this many parts: it leaves 28
        // between them, and this one 14, with narrower margins.
        Show(Kit.Column("Page", 14, Centre).Fill(20, 8, 20, 8).With(
            Buttons(Kit.Button("Go", Hue.Green, "Go"), Kit.Button("Open", Hue.Blue, "Open"), Kit.Button("Take", Hue.Gold, "Take"),
                Kit.Button("Leave", Hue.Red, "Leave"), Kit.Button("Extra", Hue.Teal, "Extra")),
            Buttons(Kit.Button("Free", Hue.Violet, "Free", "video"), pressed,
                Kit.Button("Off", Hue.Gold, "500", "coin").Set<Button>(b => b.Interactable = false), Kit.Button("Later", Hue.Pale, "Not now")),
            Row(116,
                Kit.Button("Main", Hue.Gold, "Ride on", "gift", "with a second line", Theme.Big).Main().Sized(370, 104),
                Kit.RoundButton("Home", Hue.Pale, "home"), Kit.RoundButton("Settings", Hue.Blue, "gear"), Kit.RoundButton("Play", Hue.Green, "play")),
            Row(60, Kit.Counter("Coins", "coin", 12480, plus: true), Kit.Counter("Energy", "energy", 4, plus: true), Kit.Counter("Tickets", "ticket", 27)),
            Kit.Box("Cloth").Sized(0, 400).With(Controls(), Kit.Ribbon("Ribbon", Hue.Red, 340).At(Top, 0, 0, 340, 80)),
            CardScenes.Week(),
            Kit.Rank("First", 1, "lion", "Amina", "4,210"),
            Row(124, Kit.Stars("Stars", 2), Kit.Tip("Tap!", 130),
                Kit.SideButton("Missions", "missions", "Missions").With(Kit.Badge("3").At(TopRight, 0, 4)), Kit.Flag("New"), Kit.Tick()),
            Row(64, Kit.Toast("paw", "A new friend!", 300), Kit.Toast("lock", "Opens at level 12", 350))));
        // No release follows, so the button stays in its pressed look beside the others.
        pressed.Get<Button>()!.OnPointerDown(new());
    }

    static GameObject Buttons(params ReadOnlySpan<GameObject?> buttons) => Kit.Row("Buttons", 10).Sized(0, 76).With(buttons);

    /// <summary>
    /// The panel starts 40 below the top of its box, so the ribbon, which is 80 high and starts at
    /// the top, lies half over it. The tabs end at 56 + 62 = 118, where the page begins.
    /// </summary>
    static GameObject Controls() => Kit.Panel("Panel").Fill(0, 40, 0, 8).With(
        Kit.Panel("Page", Look.Sheet).Fill(30, 118, 30, 28).With(
            Kit.Bar("Bar", 0.62f, Hue.Green, "62 / 100").At(TopLeft, 22, -24, 320, 40),
            Kit.Bar("Running", 0.45f, Hue.Gold, running: true).At(TopLeft, 22, -82, 320, 28),
            Kit.Slider("Slider", 0.6f).At(TopLeft, 22, -126, 320, 56),
            Kit.Field("Name", "Name of the zoo").At(TopRight, -22, -22, 230, 62),
            Kit.Toggle("On", true).At(TopRight, -144, -114),
            Kit.Toggle("Off").At(TopRight, -22, -114)),
        Kit.Row("Tabs", 8).Wide(Top, -56, 62, 56, 56).With(Kit.Tab("Food", "Food"), Kit.Tab("Hats", "Hats", selected: true), Kit.Tab("Pens", "Pens")));
}
