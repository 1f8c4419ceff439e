using static Engine.Anchor;

namespace Trovano;

/// <summary>A reward as a shop offers it that takes badges or trophies.</summary>
static class RewardCard
{
    /// <param name="currency">The icon of what it costs.</param>
    /// <param name="purse">So much of that the player has.</param>
    public static GameObject Build(string name, RewardInfo reward, int price, string currency, int purse, Action<GameObject> buy)
    {
        var card = Kit.Goods(name, "gift", reward.GetRewardsDesc(false), "");
        RewardManager.Instance.SetIconSprite(card.Find("Picture")!.GetInChildren<Image>(), reward);
        if (reward.IsOwn()) return card.With(Kit.Tick().At(Bottom, 0, 12));
        return card.With(Kit.Button("Buy", purse >= price ? Hue.Green : Hue.Grey, price.ToString(), icon: currency).At(Bottom, 0, 12, 160, 66)
            .And<Shake>().OnClick(() => buy(card)));
    }

    /// <summary>The player has too little to pay for it.</summary>
    public static void Refuse(GameObject card)
    {
        card.GetInChildren<Shake>()?.Begin();
        AudioGlobal.UIClickDisabled();
    }
}
