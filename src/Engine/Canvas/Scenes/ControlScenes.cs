/*
 * Shows the controls that hold a value: settings, a text field, bars and rings, counters and tabs.
 * Settings and Tabs lay the ground themselves and show a dialog or a panel; the others go through
 * Sheet. Sliders, steps and clicks then change the parts, often through children found by name,
 * such as "Ring" or "Disc/Number". These names must match the ones Kit gives.
 */
using static Engine.Anchor;

namespace Engine;

sealed class ControlScenes : KitScenes
{
    [Scene]
    void Settings()
    {
        var list = Kit.Column("List", 14).Fill(40, 76, 40, 40).With(
            Kit.Row("Tiles", 14).Sized(0, 214).With(
                Kit.SettingTile("Music", "notes", Hue.Violet, "Music", Kit.Toggle("Value", true)),
                Kit.SettingTile("Sounds", "loudspeaker", Hue.Blue, "Sounds", Kit.Toggle("Value"))),
            Kit.SettingCard(
                "Card",
                Kit.SettingRow("Shake", "phone", Hue.Teal, "Shake", "How strongly", Kit.Slider("Value", 0.45f)),
                Kit.SettingRow("Saver", "charge", Hue.Orange, "Battery saver", "Fewer pictures", Kit.Toggle("Value")),
                Kit.SettingRow("Language", "earth", Hue.Violet, "Language", "Of all texts", Kit.Button("Value", Hue.Pale, "English").Sized(210, 64))));
        Ground();
        Show(Kit.Dialog("Settings", "Settings", Hue.Violet, 640, 650, Kit.CloseButton(), list));
    }

    [Scene]
    void Field()
    {
        var field = Kit.Field("Name", "Name of your zoo").Sized(420, 62);
        Sheet(field);
        // Selecting takes the selection from whatever had it, and does nothing if the field
        // already has it. While an object with a TextField is selected, UIEvents.Advance tells
        // KeyFocus that it may not take touches.
        Step("write", () => UIEvents.Select(field));
        Step("empty", () => field.Get<TextField>()!.Value = "");
        // The scene opens with a name filled in, so the step "empty" is what shows the field
        // without text.
        field.Get<TextField>()!.Value = "Sunny savannah";
    }

    [Scene]
    void Bars()
    {
        var bar = Kit.Bar("Green", 0, Hue.Green).Sized(400, 38);
        var running = Kit.Bar("Running", 0.4f, Hue.Gold, running: true).Sized(400, 26);
        var countdown = Kit.Countdown("Left");
        var small = Kit.Countdown("Small", 116);
        var clock = Kit.Icon("Clock", "energy", 120).Set<Image>(i => i.Filling = Filling.Round);
        var cup = Kit.Icon("Cup", "trophy", 120).Set<Image>(i => i.Filling = Filling.FromBottom);
        Sheet(bar, running, Row(120, clock, cup), countdown.With(Kit.Icon("Icon", "buffalo", 196).At(Centre, 0, 8)), Kit.Stars("Stars", 2), small);
        // One slider drives the bar, both icons and both rings, so they can be compared at the
        // same part; the running bar keeps its 0.4. The rings' number is rounded up: 0.62 * 6 =
        // 3.72 shows 4, and 0 appears only when the part is 0.
        Slider("part", 0, 1, 0.62f, part =>
        {
            bar.Get<Bar>()!.Part = part;
            (clock.Get<Image>()!.FillAmount, cup.Get<Image>()!.FillAmount) = (part, part);
            bar.Find("Text")!.Get<Text>()!.Write($"{part * 100:0} / 100");
            foreach (var ring in (ReadOnlySpan<GameObject>)[countdown, small])
            {
                ring.Find("Ring")!.Get<RingBar>()!.Part = part;
                ring.Find("Disc/Number")!.Get<Text>()!.Write($"{MathF.Ceiling(part * 6):0}");
            }
        });
    }

    [Scene]
    void Counters()
    {
        var coins = Kit.Counter("Coins", "coin", 12480, plus: true);
        var chest = Kit.Icon("Chest", "chest", 200);
        var sheet = Sheet(Row(60, coins, Kit.Counter("Energy", "energy", 4, plus: true), Kit.Counter("Tickets", "ticket", 27)), chest);
        // The amount is added in Landed and not when the coins set off. The scene calls this once
        // itself, which takes the counter from 12,480 to 13,344; each "win" adds another 864.
        void Win() => Kit.FlyCoins(sheet.Parent!, chest.Rect, coins.Find("Icon")!.Rect).Landed.Add(() => coins.Get<RollingNumber>()!.Value += 864);
        Step("win", Win);
        Win();
        Seconds = 0.75f;
    }

    [Scene]
    void Tabs()
    {
        Ground();
        var tabs = Kit.Row("Tabs", 8).Wide(Top, -62, 62, 56, 56).With(
            Kit.Tab("Food", "Food"),
            Kit.Tab("Hats", "Hats", selected: true),
            Kit.Tab("Pens", "Pens"));
        // The tabs begin 62 below the panel's top and are 62 high, so the page starts at 124, just
        // where they end. Change these numbers together.
        Show(Kit.Panel("Panel").At(Centre, 0, 0, 660, 460).With(Kit.Panel("Page", Look.Sheet).Fill(34, 124, 34, 34), tabs));
        // Each tab holds both of its looks as children. Only the unselected look listens, so a
        // click on the chosen tab changes nothing. Any other click goes through all tabs, which
        // leaves exactly one selected.
        foreach (var tab in tabs.Children)
            tab.Find("Unselected")!.OnClick(() =>
            {
                foreach (var other in tabs.Children) (other.Find("Selected")!.On, other.Find("Unselected")!.On) = (other == tab, other != tab);
            });
    }
}
