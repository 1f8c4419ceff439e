namespace Trovano;

// A baby is there: by time, or for coins.
public sealed partial class BreedingManager
{
    Routine? presentation;

    bool isProcessingSuccessfulBreed => presentation is { Done: false };

    /// <summary>For ever: what its baby does for the game begins at once.</summary>
    internal static void BeBred(AnimalVariantMetaBase variant)
    {
        variant.hasBeenBred.Value = true;
        (variant as AnimalVariantMeta)?.ApplyPassiveBabyUpgrades();
    }

    /// <param name="isPostShop">The player has been to the shop for the coins that he lacked.</param>
    public void FastForwardBreeding(int breedingIndex, bool isPostShop, bool isIgnoreCost)
    {
        var data = breedingData;
        if (data.GetBreedingItem(breedingIndex) is not { activeBreedVariant: { } variant } nest)
        {
            // Whoever was in the nest has gone meanwhile: the question stands.
            if (data.capturedBreedVariant is not null) AskAgain();
            return;
        }
        int price = nest.GetFastForwardCost();
        if (!isIgnoreCost && EconomyManager.Instance.CurrentMoney < price)
        {
            if (isPostShop) AskAgain();
            else SendToShop();
            return;
        }
        AudioGlobal.UIClickPay(false);
        BeBred(variant);
        OnBreedComplete(variant, wasSkipped: false);
        nest.ClearBreedingData();
        if (!isIgnoreCost) EconomyManager.Instance.MakePayment(price, "breeding", variant.id, true);
        if (HasMatchToAskFor) MoveIn();
        else ClearPen();
        Complete();
        Report.CoinsSpent(price, VirtualCurrencyEventConstants.LABEL_COIN_BREEDING_COST);
    }

    void SendToShop()
    {
        UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.Coins, ignoreSales: true);
        BreedingManagerUI.Instance.HideEndGameBreedingUI();
        endGameBreedingState = EndGameBreedingState.InsufficientFunds;
        Report.Event(ThinkingDataIapConstants.IAP_SHOP, (ThinkingDataIapConstants.ENTRANCE, ThinkingDataIapConstants.LACK_COINS_NOTIFICATION));
    }

    /// <summary>Parents whose baby is there go home.</summary>
    public static void ClearPen() => (ZooAirshipManager.Instance.GetAirship()?.breedingEnclosure.Live as ZooBreedingEnclosure)?.ClearEnclosureOfAnimals();

    public void OnBreedComplete(AnimalVariantMetaBase? variant, bool wasSkipped)
    {
        if (variant is null) return;
        AchievementManager.Instance.CheckAchievement(AchievementType.Hatch);
        if (wasSkipped) return;
        breedingData.successfulBreedList.Add(variant);
        Deeds.Bred(variant);
    }

    public AnimalVariantMetaBase? GetSuccessfulBreedVariant() => breedingData.successfulBreedList.LastOrDefault();
    public bool IsPendingSuccessfulBreed() => breedingData.successfulBreedList.Count > 0;

    /// <summary>A baby of another ship waits until the player is there; nothing else has to wait for it.</summary>
    public bool HasBabyToShow => GetSuccessfulBreedVariant() is { } baby
        && AnimalManager.Instance.GetAnimalAirshipType(baby) == ZooAirshipManager.Instance.lastAirshipLoaded;

    public void HandleSuccessfulBreed()
    {
        if (!isProcessingSuccessfulBreed) presentation = Run(Present());
    }

    /// <summary>For who has something else for the player to see when he has welcomed them.</summary>
    public Steps PresentFinishedBreeds()
    {
        // The way to their ship is a part of it.
        while (isProcessingSuccessfulBreed) yield return NextFrame;
        HandleSuccessfulBreed();
        while (isProcessingSuccessfulBreed) yield return NextFrame;
    }

    /// <summary>On the ship that its parents live on.</summary>
    Steps Present()
    {
        if (GetSuccessfulBreedVariant() is not { } baby) yield break;
        var home = AnimalManager.Instance.GetAnimalAirshipType(baby);
        if (home != ZooAirshipManager.Instance.lastAirshipLoaded) yield return All(GM.Instance.ZooToZooCoroutine(home, ZooTransitionReason.Breeding));
        else if (ZooAirshipManager.Instance.GetAirship() is { } ship)
        {
            ship.DeselectAll();
            ship.currentState = ZooAirshipState.TRANSITION_IN;
            yield return All(BreedingManagerUI.Instance.BreedingCompleteUISequence([.. breedingData.successfulBreedList]));
        }
    }
}
