/*
 * Builds four sample screens from the parts of Kit: a dialog, a list of missions, a result and a
 * home screen. Each scene puts its parts together as one tree and hands the root to Show. The
 * first three call Ground before that; the home screen does without it and without a veil. The
 * class has no fields, so a scene can be changed by itself.
 */
using static Engine.Anchor;

namespace Engine;

sealed class ScreenScenes : KitScenes
{
    [Scene]
    void Dialog()
    {
        Ground();
        // Makes a new dialog at each call, because "open" needs another one after the last has
        // left. The card starts 76 below the top and is 200 high, so the price at 296 leaves a gap
        // of 20 under it.
        GameObject Open() => Show(Kit.Dialog("Pen", "Open this pen?", Hue.Blue, 600, 520,
            Kit.CloseButton(),
            Kit.Panel("Show", Look.Card, Hue.Blue, 28).At(Top, 0, -76, 504, 200).With(
                Kit.Icon("Animal", "elephant", 170).At(Left, 26, -2),
                Kit.Text("Name", "Elephant meadow", Theme.Head.At(33), Left).At(TopLeft, 214, -40, 270, 44),
                Kit.Text("About", "Room for six more animals and twice the visitors", Theme.Small.In(Hue.Blue.Ink), Left, wraps: true)
                    .At(TopLeft, 214, -88, 262, 84)),
            Kit.Text("Price", "It costs 2,500 coins. You have 12,480.").At(Top, 0, -296, 520, 44),
            Kit.Row("Buttons", 18).At(Bottom, 0, 42, 504, 100).With(
                Kit.Button("No", Hue.Pale, "Not now"), Kit.Button("Yes", Hue.Green, "2,500", "coin", style: Theme.Big.At(38)))));
        var dialog = Open();
        Step("close", () => dialog.Leave());
        // Puts the new dialog into the variable that "close" uses too, so the next "close" sends
        // away this one and not the first.
        Step("open", () => dialog = Open());
    }

    [Scene]
    void List()
    {
        Ground();
        var list = Kit.List("List").Fill(30, 70, 30, 30);
        var rows = list.Rows;
        rows.Get<Column>()!.Margin = new(6, 4, 6, 10);
        string[] animals = ["giraffe", "buffalo", "zebra", "elephant", "tiger", "ostrich", "lion", "panda"];
        for (int i = 0; i < animals.Length; i++)
        {
            // The giraffe (0) is ready, the elephant (3) is done and the others are under way, so
            // one list shows all three kinds of row.
            bool ready = i == 0, done = i == 3;
            var row = Kit.ListRow(animals[i], animals[i], $"Catch {i + 3} of these", ready ? Hue.Gold : done ? Hue.Grey : null);
            // A done row has no bar. The zebra (2) shows 0.4 in blue.
            if (!done) row.Add(Kit.Bar("Bar", ready ? 1 : 0.2f * i, ready ? Hue.Green : Hue.Blue).At(BottomLeft, 130, 20, 244, 32));
            row.Add(ready ? Kit.Button("Take", Hue.Green, "250", "coin").At(Right, -16, 0, 146, 84)
                : done ? Kit.Tick().At(Right, -52)
                : Kit.Icon("Gift", "ticket", 66).At(Right, -56));
            rows.Add(row);
        }
        Show(Kit.Dialog("Missions", "Missions", Hue.Green, 648, 1080, Kit.CloseButton(), list));
        Seconds = 1;
    }

    [Scene]
    void Won()
    {
        Ground();
        // The title ends 226 + 96 = 322 below the top and the distance begins at 326, so neither
        // can grow alone.
        Show(Kit.Screen("Won").With(
            Kit.Panel("Rays", Look.Rays).At(Top, 0, 60, 940, 940), Kit.Box("Confetti").Fill().And<Confetti>(),
            Kit.Icon("Cup", "trophy", 170).At(Top, 0, -62),
            Kit.Text("Title", "New record!", Theme.Hero.At(92) with { Arc = 700 }).At(Top, 0, -226, 690, 96),
            Kit.Text("Distance", "1,284 m", Theme.Hero.At(118).In(Colour.White, Colour.Hex("ffe9f0"))).At(Top, 0, -326, 660, 130),
            Kit.Button("Double", Hue.Violet, "Double it", "video", "+ 864 coins", Theme.Big.At(40)).Main().At(Bottom, 0, 166, 440, 112),
            Kit.Button("Next", Hue.Green, "Continue").At(Bottom, 0, 42, 330, 92)));
    }

    [Scene]
    void Home()
    {
        var places = Kit.Panel("Places", Look.LowerBar).Wide(Bottom, 0, 120).With(Kit.Row("Row", 4).At(Bottom, 0, 0, 700, 118).With(
            Kit.PlaceButton("Map", "map", "Map"), Kit.PlaceButton("Animals", "lion", "Animals"), Kit.PlaceButton("Zoo", "zoo", "Zoo", chosen: true),
            Kit.PlaceButton("Shop", "shop", "Shop"), Kit.PlaceButton("Friends", "people", "Friends")));
        Show(Kit.Screen("Home", veil: false).With(
            Kit.Panel("Shade", Look.UpperShade).Wide(Top, 0, 130),
            Kit.Counter("Coins", "coin", 12480, plus: true).At(TopLeft, 34, -26), Kit.Counter("Tickets", "ticket", 27).At(TopLeft, 268, -26),
            Kit.RoundButton("Settings", Hue.Blue, "gear", 72).At(TopRight, -18, -16),
            Kit.Button("Play", Hue.Green, "Play", sub: "Savannah", style: Theme.Big.At(60)).Main().At(Bottom, 0, 186, 372, 126), places));
    }
}
