/*
 * Lays out the VIP page and fills the row of gifts for the level on show. Build sets up the stage
 * with the guest's film, the arrows and the level badge, and below it a drawer with title, gifts,
 * skills and footer. While building, it stores the parts that change in the page's fields, so
 * those fields are null until it has run. Taps go to the page's own methods, and ShowGifts
 * replaces the cards from the current Level.
 */
using static Engine.Anchor;

namespace Trovano;

public sealed partial class VipMainUI
{
    /// <summary>
    /// The drawer is stacked from its top by these sizes: gifts run from 104 to 242, and skills
    /// from 258 to 396, as two rows of 64 and a gap of 10. If one height changes, the offsets below
    /// it must follow.
    /// </summary>
    const float DrawerHeight = 584, FilmSize = 560, ArrowSize = 76, Margin = 24, GiftHeight = 138, SkillHeight = 64;

    Film film = null!;
    /// <summary>
    /// The last four, from canotRewardBtn on, lie over one another at the bottom of the footer, so
    /// only one of them should be active at a time.
    /// </summary>
    GameObject left = null!, right = null!, descButton = null!, gifts = null!, skills = null!,
        canotRewardBtn = null!, rewardBtn = null!, makeupRewardBtn = null!, rewardedBtn = null!;
    Text vipLevelTxt = null!, title = null!, tips = null!, progressText = null!;
    /// <summary>
    /// The bar and progressText are both taken from the one object that Kit.Bar builds.
    /// </summary>
    Bar progress = null!;

    /// <summary>
    /// MeetTheGuest looks for "VipMainUI/Take" and "VipMainUI/TakeHat", so renaming either button
    /// here means changing that errand too. The film starts 12 below the drawer's upper edge, at
    /// 572, so that the two overlap without a gap.
    /// </summary>
    [Template("Ostrix/Prefabs/UI/Vip/VipMainUI")]
    static GameObject Build() => Stage<VipMainUI>(Hue.Violet, [Purse.Coins], 880, static page =>
    [
        Film.Of("Guest", FilmSize, setup: static f => (f.Podium, f.TurnedDegrees, f.Metres) = (Hue.Violet, 0, PodiumCast.Metres))
            .At(Bottom, 0, DrawerHeight - 12).Is(out page.film),
        Kit.RoundButton("Left", Hue.Blue, "left", ArrowSize).At(Bottom, -304, DrawerHeight + 170).OnClick(page, static p => p.Turn(-1)).Is(out page.left),
        Kit.RoundButton("Right", Hue.Blue, "right", ArrowSize).At(Bottom, 304, DrawerHeight + 170).OnClick(page, static p => p.Turn(1)).Is(out page.right),
        Kit.RoundButton("Desc", Hue.Pale, "info", ArrowSize).At(Bottom, 304, DrawerHeight + 270)
            .OnClick(page, static p => Vip.vipUIMgr.ShowRewardUI(p.Level)).Is(out page.descButton),
        Kit.Panel("Level", Look.Glass, radius: 36).At(TopLeft, 20, -90, 486, 92).Outermost().With(
            Kit.RoundButton("Plus", Hue.Green, "plus", 68).At(Right, -12, 2).OnClick(page, static p => p.OnPlusToShopClick()),
            Kit.Icon("Icon", "vip", 76).At(Left, 12),
            Kit.Text("Text", "", Theme.Head.At(30).In(Colour.White), Left).At(TopLeft, 100, -8, 280, 38).Is(out page.vipLevelTxt),
            Kit.Bar("Bar", 0, Hue.Gold).At(BottomLeft, 98, 12, 282, 32).Is(out page.progress).Is(out page.progressText)),
    ], static page => Pages.Drawer(DrawerHeight,
        Kit.Text("Title", "", Theme.Head.At(34)).BestFit().Wide(Top, -22, 42, Margin, Margin).Is(out page.title),
        Kit.Text("Tips", "", Theme.Body.At(22)).BestFit().Wide(Top, -64, 30, Margin, Margin).Is(out page.tips),
        Kit.Row("Gifts", 12, Centre).Wide(Top, -104, GiftHeight, Margin, Margin).Is(out page.gifts),
        Kit.Grid("Skills", 2, SkillHeight, 10).Wide(Top, -258, 2 * SkillHeight + 10, Margin, Margin).Is(out page.skills),
        Kit.Panel("Footer", Look.LowerBar).Wide(Bottom, 0, Pages.FooterHeight).With(
            Kit.Button("Shop", Hue.Gold, "", "shop", style: Theme.Big.At(42)).Term("shop")
                .OnClick(page, static p => p.OnShopClick()).Is(out page.canotRewardBtn).Main().At(Bottom, 0, 26, 350, 112),
            Kit.Button("Take", Hue.Green, "", style: Theme.Big.At(42)).Term("vipTake")
                .OnClick(page, static p => p.OnRewardClick()).Is(out page.rewardBtn).Main().At(Bottom, 0, 26, 350, 112),
            Kit.Button("TakeHat", Hue.Green, "", style: Theme.Big.At(42)).Term("vipTakeHat")
                .OnClick(page, static p => p.OnRewardClick()).Is(out page.makeupRewardBtn).Main().At(Bottom, 0, 26, 350, 112),
            Kit.Panel("Taken", Look.Glass).At(Bottom, 0, 32, 350, 84).Is(out page.rewardedBtn).With(
                Kit.Tick("Done", 62).At(Left, 12), Kit.Text("Text", "", Theme.Head.At(32).In(Colour.White)).Term("vipTaken").BestFit().Fill(82, 0, 18, 0)))));

    /// <summary>Shows the gifts of a level: the guests, hats if there are any, coins, and what the level brings every day.</summary>
    void ShowGifts()
    {
        const float widest = 214, gap = 12, room = 672;
        // The coin card is always there, so the array is never empty and the division below is
        // sound. Hats come from NewHats, which leaves out those without a gift to show. A guest's
        // card passes its place in Level.Guests to Call, so the order of guests must stay the
        // same.
        GameObject[] cards =
        [
            .. Level.Guests.Select((guest, place) => Card("Guest", AnimalFace.Of(AnimalManager.Instance.GetAnimalVariant(guest)!),
                Texts.Get($"Animal/{guest}Name")).OnClick(this, page => page.Call(place))),
            .. Level.NewHats.Select(static hat => Card("Hat", hat.GetIcon(), RewardManager.Instance.Describe(hat))),
            Card("Coins", Resources.Load<Sprite>(Level.CoinModelPath), $"+{Level.GetCointValue():N0}"),
            .. MoreHunts > 0 ? [Card("Hunts", "boss", Texts.Format("vipHunts", MoreHunts))] : Array.Empty<GameObject>(),
        ];
        // Cards share the room after the gaps, up to the widest size. Three would get (672 - 24) /
        // 3 = 216 and are held at 214; four get (672 - 36) / 4 = 159.
        foreach (var card in cards) card.Sized(MathF.Min(widest, (room - gap * (cards.Length - 1)) / cards.Length), GiftHeight);
        gifts.Refill(cards);
    }

    /// <summary>
    /// A card whose picture is null keeps the "gift" icon that it was built with.
    /// </summary>
    static GameObject Card(string name, Sprite? picture, string words) => Kit.Panel(name, Look.Card, Hue.Gold, 24).With(
        Kit.Icon("Icon", "gift", 88).Set<Image>(i => i.Sprite = picture ?? i.Sprite).At(Top, 0, -6),
        Kit.Text("Name", words, Theme.Head.At(21), wraps: true).BestFit().Wide(Bottom, 8, 38, 8, 8));
}
