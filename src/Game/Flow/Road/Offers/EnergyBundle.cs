/*
 * Sells a fixed amount of energy for coins on a card in the shop. UpdateCost works out the price
 * and writes it on the card, and the purchase charges that stored price. It therefore has to run
 * again whenever the cost, the amount or the multiplier is set after OnCreate.
 */
using Names = Trovano.ThinkingDataEventConstants;

namespace Trovano;

/// <summary>Energy for coins. The price depends on what a tour of the zoo earns, so that it stays worth the same.</summary>
public sealed class EnergyBundle : Component
{
    const string Source = "energyBundle";
    const float NewsSeconds = 2;

    public float coinUnscaledCost;
    public int energyCount, valueMultiplier = 1;
    public Text? textEnergyCount, textCoinCost;

    public int coinScaledCost { get; private set; }

    public override void OnCreate() => UpdateCost();

    public void UpdateCost()
    {
        // The price is made nice for a single share and then multiplied. With a cost of 3 and a
        // multiplier of 2, the price for 1.5 is fetched and doubled, so the result is a multiple
        // of 2.
        coinScaledCost = EconomyManager.Instance.GetNiceScaledZooTourFraction(coinUnscaledCost / valueMultiplier) * valueMultiplier;
        textEnergyCount.Live?.Write($"+{energyCount:n0}");
        // The price goes to the button around the text, which is looked up even while hidden.
        textCoinCost.Live?.Object.GetInParents<ButtonLook>(hidden: true)?.Object.Costs(coinScaledCost);
    }

    public void UIResponse_OnPurchase()
    {
        if (!EconomyManager.Instance.CheckIfCanMakePayment(coinScaledCost))
        {
            UIController.Instance.ShowNoMoneyPrompt();
            return;
        }
        EconomyManager.Instance.MakePayment(coinScaledCost, Source, Source);
        // Uncapped, so that a player who is nearly full still gets all the energy paid for.
        EnergyManager.Instance.EarnEnergy(energyCount, energyCapped: false);
        UIController.Instance.HideShop();
        UIToast.ShowToast($"{Texts.Get("bundleEnergy")}{Texts.Get("colon")}+{energyCount:n0}", NewsSeconds);
        string name = $"{VirtualCurrencyEventConstants.LABEL_COIN_BUY_ENERGY}{energyCount}";
        Report.CoinsSpent(coinScaledCost, name);
        Report.Event(VirtualCurrencyEventConstants.SWRVE_EVENT_VIRTUAL_CURRENCY_BUY_ENERGY, (SwrvePreloadKey.VIRTUAL_CURRENCY_BUY_ENERGY_NAME, name));
        // The size is matched by the exact amount, and whatever is not 250 or 550 counts as large.
        // A change to the amounts on sale has to be matched here.
        Report.Event(Names.ECONOMY_PURCHASE,
            (Names.ENERGY, energyCount switch { 250 => Names.ENERGY_SMALL, 550 => Names.ENERGY_MEDIUM, _ => Names.ENERGY_LARGE }));
    }
}
