using static Engine.Anchor;

namespace Trovano;

/// <summary>Something to choose for races. If the player lacks it, it shows its price; gold marks what he has chosen.</summary>
static class PVPShopItemUI
{
    const string Chosen = "Chosen";

    /// <summary>Scrolls the list to what is in use.</summary>
    public static void ShowChosen(GameObject list)
    {
        if (list.Rows.FindDescendant(Chosen) is { } tick) list.Get<ScrollView>()!.ShowInMiddle(tick.Parent!);
    }

    /// <param name="price">Null for what the player owns.</param>
    /// <param name="below">Height for something else below the picture.</param>
    public static GameObject Build(string id, RewardType type, float pictureSize, PVPOnlineData.PVPShopItem? price, bool selected, float below = 0)
    {
        var picture = Kit.Icon("Icon", "paw", pictureSize).At(Centre, 0, (price is null ? 2 : 14) + below / 2);
        RewardManager.Instance.SetIconSprite(picture.Get<Image>(), id, type);
        var cell = Kit.Panel(id, Look.Card, selected ? Hue.Gold : price is null ? null : Hue.Grey, 24).And<PressedSmaller>().And<Button>().With(picture);
        return price is null
            ? cell.With(selected ? Kit.Tick(Chosen, 46).At(TopRight, 4, 4) : null)
            : cell.Spends().With(Price(price).Wide(Bottom, 6, 40, 6, 6));
    }

    static GameObject Price(PVPOnlineData.PVPShopItem price)
    {
        var (icon, words, hue) = price switch
        {
            { coin: > 0 } => ("coin", $"{price.coin:N0}", EconomyManager.Instance.CheckIfCanMakePayment(price.coin) ? Hue.Green : Hue.Grey),
            { badge: > 0 } => ("badge", $"{price.badge}", BadgeManager.Instance.Badges >= price.badge ? Hue.Green : Hue.Grey),
            { ad: true } => (FilmSign.Video, Texts.Get("PvPShopAdReward"), AdManager.Instance.IsVideoAdReady() ? Hue.Violet : Hue.Grey),
            { pvp: true } => ("", Earned(price), Hue.Blue),
            { mission: true } => ("", Texts.Get("PvPShopMission"), Hue.Blue),
            _ => ("", PaymentManager.Instance.GetProductData(price.pay)?.displayPrice ?? Texts.Get("Loading"), Hue.Gold),
        };
        var text = Kit.Text("Text", words, Theme.Number.At(21).On(hue));
        var sign = icon == "" ? null : Kit.Icon("Sign", icon, 34).At(Left, 4);
        if (price.ad) FilmSign.On(sign!);
        return Kit.Panel("Price", Look.Flag, hue, 16).With(sign, icon == "" ? text.Fill(6, 0, 6, 0).BestFit() : text.Fill(38, 0, 6, 0).BestFit());
    }

    /// <summary>The text for what cannot be bought, but is a prize for a rank or a place on the leaderboard.</summary>
    static string Earned(PVPOnlineData.PVPShopItem prize) => prize.Place is { } place ? Texts.Format("PvPShopLeaderReward", place)
        : prize.Points is { } points ? Texts.Format("PvPShopSeasonReward", PVPUIController.RankName(points)) : "";
}
