namespace Trovano;

// Births: a baby comes after its time, or at once for coins.
public sealed partial class BreedingManager
{
    Routine? presentation;

    bool isProcessingSuccessfulBreed => presentation is { Done: false };

    /// <summary>Marks the variant as bred for good. Its baby's upgrade for the whole game begins to work at once.</summary>
    internal static void BeBred(AnimalVariantMetaBase variant)
    {
        variant.hasBeenBred.Value = true;
        (variant as AnimalVariantMeta)?.ApplyPassiveBabyUpgrades();
    }

    /// <param name="isPostShop">True if the player has just been to the shop because he had too few coins.</param>
    public void FastForwardBreeding(int breedingIndex, bool isPostShop, bool isIgnoreCost)
    {
        var data = breedingData;
        if (data.GetBreedingItem(breedingIndex) is not { activeBreedVariant: { } variant } nest)
        {
            // The nest is empty by now, so the player is asked again about the new pair.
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

    /// <summary>Removes the parents whose baby was born from the breeding pen.</summary>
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

    /// <summary>True if a baby can be shown now. One from another ship waits until the player is there.</summary>
    public bool HasBabyToShow => GetSuccessfulBreedVariant() is { } baby
        && AnimalManager.Instance.GetAnimalAirshipType(baby) == ZooAirshipManager.Instance.lastAirshipLoaded;

    public void HandleSuccessfulBreed()
    {
        if (!isProcessingSuccessfulBreed) presentation = Run(Present());
    }

    /// <summary>Shows all new babies and waits until the player has seen them. Used before something else is shown.</summary>
    public Steps PresentFinishedBreeds()
    {
        // The babies may already be on show, which includes the way to their ship.
        while (isProcessingSuccessfulBreed) yield return NextFrame;
        HandleSuccessfulBreed();
        while (isProcessingSuccessfulBreed) yield return NextFrame;
    }

    /// <summary>Shows the babies on the ship where their parents live.</summary>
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
