namespace Trovano;

/// <summary>Once the first ship is large enough a trader comes aboard. He has three animals a day that the player does not own yet.</summary>
public sealed class TraderManager : Singleton<TraderManager>
{
    const int Offers = 3;

    public int unlockShipLevel = 8;

    /// <summary>Never for sale.</summary>
    public string[] variantExceptions = [];

    CloudString[] traderOffers = [];
    CloudBool? popupShown, canAnalytic;

    public bool TraderPopupShown { get => popupShown?.Value == true; private set => popupShown!.Value = value; }

    /// <summary>The next look at the offers is reported.</summary>
    public bool CanAnalytic { get => canAnalytic?.Value == true; set => canAnalytic!.Value = value; }

    public override void OnCreate() => HomeButtons.Add(new("Trader", HomePlace.HubDay, 3, "wagon")
    {
        // One store of China is his only rival.
        Shown = static () => Instance.IsTraderUnlocked() && !OstrixLocalization.IsCMMMChannnel(),
        IsNew = static () => !AOTDManager.Instance.AOTDHasBeenViewed.Value,
        Click = static () => UIController.Instance.ShowTrader(),
    });

    /// <summary>Who has the level already when the trader first comes has known him for long.</summary>
    public void Initialise()
    {
        bool isKnown = npsManager.Instance.IsActive || ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController()?.GetAirshipUpgradeLevel() >= unlockShipLevel;
        popupShown = new("TraderPopupShown", isKnown, PersistenceType.Latest);
        traderOffers = [.. Enumerable.Range(0, Offers).Select(static slot => new CloudString($"traderOffer{slot}", PersistenceType.Latest))];
        canAnalytic = new("mCanAnalytic", false, PersistenceType.Latest);
    }

    public bool IsTraderUnlocked() => Progress.Reached(unlockShipLevel, Progress.Never);

    public void OnZooTransition()
    {
        if (Array.Exists(traderOffers, static offer => offer.Value == "")) GenerateAnimalsOnOffer();
        Cloud.Provider.Storage.Save();
    }

    public void OnTimeElapsed()
    {
        GenerateAnimalsOnOffer();
        CanAnalytic = true;
    }

    /// <summary>He introduces himself on the day he comes.</summary>
    public void OnZooUpgrade()
    {
        if (TraderPopupShown || !IsTraderUnlocked()) return;
        TraderManagerUI.Instance.ShowPopup();
        TraderPopupShown = true;
        OnTimeElapsed();
        Report.Advertisers(TraderEventConstants.APPFLYER_UNLOCK_TRADER);
    }

    void GenerateAnimalsOnOffer()
    {
        var candidates = GetPossibleAnimals(checkOwn: true);
        foreach (var offer in traderOffers)
        {
            offer.Value = "";
            if (candidates.Count == 0) continue;
            var chosen = World.Dice.Pick(candidates);
            offer.Value = chosen.id;
            candidates.Remove(chosen);
        }
    }

    public List<AnimalVariantMeta> GetPossibleAnimals(bool checkOwn) =>
    [
        .. from species in AnimalManager.Instance.GetAnimalsMeta()
           where !AnimalManager.Instance.IsStandaloneAnimal(species) && (!checkOwn || species.HasZooSlotVerified())
           from variant in species.animalVariantsMeta
           where !variantExceptions.Contains(variant.id) && !species.IsBossAnimal(variant) && variant.spawnChance > 0
               && PaymentManager.Instance.GetProductData(ProductOf(variant)) is not null && variant.ShouldBeCounted()
               && (!checkOwn || !ZooManager.Instance.HasAnimal(variant)) && !AnimalManager.Instance.IsAnimalLocked(variant.id, true)
           select variant,
    ];

    public AnimalVariantMeta[] GetAnimalsOnOffer() =>
        [.. traderOffers.Where(static offer => offer.Value != "").Select(static offer => AnimalManager.Instance.GetAnimalVariant(offer.Value)).OfType<AnimalVariantMeta>()];

    public static string ProductOf(AnimalVariantMetaBase variant) => "iap_animal_" + variant.id;
}
