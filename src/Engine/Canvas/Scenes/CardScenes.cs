/*
 * Shows cards and messages of the kit: a week of gifts, ranks, goods for sale, short notices and a
 * banner. Each scene passes its parts to Sheet. Week is kept apart from its scene because
 * PageScenes puts the same row on its own page, so a change to it shows in both.
 */
using static Engine.Anchor;

namespace Engine;

sealed class CardScenes : KitScenes
{
    [Scene]
    void Days() => Sheet(Week());

    internal static GameObject Week()
    {
        var week = Kit.Row("Week", 8).Sized(660, 148);
        (string Icon, string Amount)[] gifts = [("coin", "100"), ("ticket", "x1"), ("energy", "x3"), ("egg", "x1"), ("chest", "Big")];
        // The index starts at 0 and the names at 1. Day1 and Day2 are grey, Day3 is gold, and Day4
        // and Day5 pass null instead of a hue.
        for (int i = 0; i < gifts.Length; i++)
            week.Add(Kit.Day($"Day{i + 1}", $"Day {i + 1}", gifts[i].Icon, gifts[i].Amount, i < 2 ? Hue.Grey : i == 2 ? Hue.Gold : null).Sized(0, 148));
        return week;
    }

    [Scene]
    void Ranks() => Sheet(
        Kit.Rank("First", 1, "lion", "Amina", "4,210"), Kit.Rank("Second", 2, "zebra", "Mateo", "3,980"),
        Kit.Rank("Third", 3, "tiger", "Yuki", "3,655"), Kit.Rank("You", 12, "panda", "You", "1,284", own: true));

    [Scene]
    void Goods()
    {
        // Being locked is tested before the way to pay. The balloon names "coin" but is locked, so
        // its button is grey and has no icon; otherwise "video" gives violet and anything else
        // green.
        GameObject Offer(string icon, string name, string amount, string price, string pay, bool locked = false) =>
            Kit.Goods(name, icon, name, amount, locked).With(
                Kit.Button("Buy", locked ? Hue.Grey : pay == "video" ? Hue.Violet : Hue.Green, price, locked ? null : pay, style: Theme.Label.At(28))
                    .Spends().At(Bottom, 0, 12, 160, 64));
        Sheet(Kit.Grid("Goods", 3, 342).Sized(620, 702).With(
            Offer("food", "Carrots", "x10", "120", "coin"),
            Offer("leaf", "Fresh leaves", "x25", "260", "coin").With(Kit.Flag("Best buy").At(TopRight, 4, 14)),
            Offer("egg", "Spotted egg", "x1", "Free", "video"),
            Offer("lasso", "Long lasso", "7 days", "480", "coin"),
            Offer("hat", "Ranger hat", "x1", "3", "ticket"),
            Offer("balloon", "Lift balloon", "x1", "Level 12", "coin", locked: true)));
    }

    [Scene]
    void Messages() => Sheet(
        Kit.Toast("paw", "A new friend!", 300), Kit.Toast("lock", "Opens at level 12"), Kit.Tip("Tap to throw the lasso", 300),
        Row(60, Kit.Badge("3"), Kit.Badge("27"), Kit.Flag("New"), Kit.Tick()));

    [Scene]
    void Special()
    {
        // The button is 150 wide and stands 20 from the right edge, so it starts at 470 of 640.
        // The lower text therefore ends at 444. The title may run on to 602, because it ends 66
        // below the top and the button begins at 74.
        var banner = Kit.Panel("Banner", Look.Banner, Hue.Violet).Sized(640, 168).With(
            Kit.Icon("Chest", "chest", 168).At(Left, 22, -4), Kit.Icon("Tiger", "tiger", 86).At(Left, 130, -34),
            Kit.Text("Title", "Tiger start pack", Theme.Label.At(35).On(Hue.Violet), Left).At(TopLeft, 222, -18, 380, 48),
            Kit.Text("What", "3,000 coins and a tiger", Theme.Tiny.In(Colour.White), Left).At(TopLeft, 224, -122, 220, 26),
            Kit.Button("Buy", Hue.Gold, "$2.99").Spends().At(BottomRight, -20, 18, 150, 76));
        Sheet(banner, Kit.Panel("Well", Look.Well).Sized(640, 80).With(Kit.Text("Text", "Sunk into the cloth").Fill()));
    }
}
