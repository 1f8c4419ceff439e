namespace Trovano;

/// <summary>The player's coins: the only way to earn and to spend them, and what things are worth in coins.</summary>
public sealed partial class EconomyManager : Singleton<EconomyManager>
{
    const float ToastSeconds = 1.5f;

    CloudCurrencyInt? money;

    /// <summary>
    /// Buttons that are blocked while visitors come aboard. At present there are none, because a tour that is
    /// bought meanwhile waits for its turn.
    /// </summary>
    public Button[] ButtonsToBlockAfterTour = [];

    /// <summary>Where coins came from and what they were spent on, since the game was started.</summary>
    readonly Tally coinsEarned = [], coinsSpent = [];

    [Reported] static int Coins => Existing?.CurrentMoney ?? 0;
    [Reported] static Tally CoinsEarned => Existing?.coinsEarned ?? [];
    [Reported] static Tally CoinsSpent => Existing?.coinsSpent ?? [];

    public int CurrentMoney => money?.Value ?? 0;

    public bool CheckIfCanMakePayment(int cost) => CurrentMoney >= cost;

    public override void OnCreate()
    {
        money = new("money");
        currentMoneyShown = CurrentMoney;
        UpdateMoneyTexts();
    }

    /// <summary>Spends coins. False, with a message to the player, if he has too few.</summary>
    public bool MakePayment(int cost, string purchaseType, string purchaseID, bool save = true)
    {
        if (!CheckIfCanMakePayment(cost))
        {
            if (GM.Instance.gameState == GameState.Zoo) UIController.Instance.ShowShopPrompt();
            else UIToast.ShowToast(Texts.Get("NoCoin"), ToastSeconds);
            return false;
        }
        money!.Value -= cost;
        coinsSpent.Add(purchaseType, cost);
        Deeds.Spent(cost);
        if (save) Cloud.Provider.Storage.Save();
        UpdateMoneyTexts();
        UpdateEnclosureNotifications();
        Report.Basic(ThinkingDataBaseEventsConstants.PK_SPEND_COIN, cost);
        PlayerProfile.Refresh();
        return true;
    }

    public void EarnMoney(int income, string sourceType, string sourceID, bool save = true, bool sendAnalytics = true)
    {
        // Beyond the largest number an int would begin anew below zero, and the player would have no coins.
        money!.Value = int.CreateSaturating((long)money.Value + income);
        coinsEarned.Add(sourceType != "" ? sourceType : sourceID, income);
        var earned = StatsManager.Instance.moneyEarned;
        earned.Value = int.CreateSaturating((long)earned.Value + income);
        if (save) Cloud.Provider.Storage.Save();
        UpdateEnclosureNotifications();
        PlayerProfile.Refresh();
        Deeds.Earned(income, sourceType, save);
    }

    public void ClearMoney()
    {
        money!.Value = 0;
        Cloud.Provider.Storage.Save();
        UpdateEnclosureNotifications();
    }

    public void UpdateMoneyTexts() => UIController.Instance.MoneyUpdated();

    /// <summary>Shows at the pens which levels the player can pay.</summary>
    public void UpdateEnclosureNotifications()
    {
        if (GM.Instance.gameState == GameState.Zoo) ZooAirshipManager.Instance.GetAirship().Live?.UpdateUpgradeUI();
    }

    public void ShopButtonsInteractible() => SetShopButtons(true);
    public void ShopButtonsUninteractible() => SetShopButtons(false);

    void SetShopButtons(bool interactable)
    {
        foreach (var button in ButtonsToBlockAfterTour) button.Interactable = interactable;
    }
}
