/*
 * Counts down in OnUpdate and starts the film through OnAdVideoClick, which the button calls too.
 * The amount is drawn in OnEnable, shown in the text and paid out in the film's callback.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// Offers coins for a film in place of an interstitial, which would bring nothing. If the player does not answer within five seconds the film begins.
/// </summary>
public sealed class RewardInterstitialOfferBar : WindowScreen
{
    const float Patience = 5;
    const int LeastCoins = 30;

    GameObject offerText = null!;
    int rewardCount, shown;
    float left = Patience;

    [Template("Ostrix/Prefabs/UI/RewardInterstitial")]
    static GameObject Build() => Panel<RewardInterstitialOfferBar>("freeGiftTitle", Hue.Violet, 580, 560, static screen =>
    [
        Kit.Icon("Coins", "coinsPile", 190).At(Top, 0, -66),
        Kit.Text("Text", "", Theme.Body.At(29), wraps: true).Wide(Top, -266, 110, 44, 44).Is(out screen.offerText),
        FilmButton.Build("Watch", style: Theme.Big.At(40), tells: true).Main().Term("freeGiftWatch").At(Bottom, 0, 46, 400, 110)
            .OnClick(screen, static s => s.OnAdVideoClick()),
    ]);

    /// <summary>
    /// With a RewardCoin of 100 this gives about 50 to 100 coins; with 40 the draw of 20 to 40 is
    /// raised to at least 30.
    /// </summary>
    public override void OnEnable() => rewardCount = Math.Max(LeastCoins, (int)(World.Dice.Range(0.5f, 1f) * RewardManager.Instance.RewardCoin));

    public override void OnUpdate()
    {
        if (IsClosing) return;
        left -= Time.RealStep;
        int seconds = (int)MathF.Ceiling(left);
        // The text is rewritten only when the rounded-up second changes: 4.2 left shows 5. It
        // stops at 1, so 0 is never shown.
        if (seconds != shown) offerText.Get<Text>()!.Value = Texts.Format("rewardPopup_interstitial", rewardCount, shown = Math.Max(seconds, 1));
        if (left <= 0) OnAdVideoClick();
    }

    public void OnAdVideoClick()
    {
        if (IsClosing) return;
        // The callback keeps this copy, so it pays the amount that was offered even if the field
        // is drawn anew.
        int coins = rewardCount;
        AdManager.Instance.GiveForVideo("interstitial_rewarinterstitial_reward", () =>
        {
            // Reading DailyCount first resets it on a new day, so the increment counts towards
            // today's limit in IsNumberEnough.
            AdManager.Instance.interstitialData.DailyCount++;
            RewardManager.Instance.HandleRewards("10", [RewardInfo.Create(RewardType.Coin, $"coinx{coins}", 1)!], null);
        });
        Close();
    }
}
