namespace Trovano;

/// <summary>The extra gift for a purchase, before and after the purchase, and the sign for it in the shop.</summary>
sealed class ExtraGiftScenes : OfferScenes
{
    void ExtraGift(string language, bool isEarned, Action then) => AtHome(() =>
    {
        RechargeGiftManager.Instance.OnStart();
        if (isEarned) PaymentManager.Instance.PurchaseSuccess("iap_few_diamond", OfferPackType.None, PaymentManager.SOURCE_EDITOR, "");
        then();
    }, language, records: (OnlineParameConstants.RECHARGE_DATA,
        $$"""{ {{ThisWeekend}}, "data": ["rewardcoinx10", "random_hat"], "price": "1.99" }""", static () => RechargeGiftManager.Instance));

    [Scene] void ExtraGift() => ExtraGift("en", isEarned: false, static () => RechargeGiftManager.Instance.Show());
    [Scene] void ExtraGiftEarned() => ExtraGift("de", isEarned: true, static () => RechargeGiftManager.Instance.Show());
    [Scene] void InTheShop() => ExtraGift("en", isEarned: false, static () => UIController.Instance.ShowShop());
}
