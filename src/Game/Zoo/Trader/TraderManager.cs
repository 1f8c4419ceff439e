namespace Trovano;

/// <summary>A trader comes aboard once the first ship is large enough. Every day he sells three animals that the player does not own yet.</summary>
public sealed class TraderManager : Singleton<TraderManager>
{
    const int Offers = 3;

    public int unlockShipLevel = 8;

    /// <summary>Animals that the trader never sells.</summary>
    public string[] variantExceptions = [];

    CloudString[] traderOffers = [];
    CloudBool? popupShown, canAnalytic;

    public bool TraderPopupShown { get => popupShown?.Value == true; private set => popupShown!.Value = value; }

    /// <summary>Whether the player's next look at the offers is to be reported.</summary>
    public bool CanAnalytic { get => canAnalytic?.Value == true; set => canAnalytic!.Value = value; }

    public override void OnCreate() => HomeButtons.Add(new("Trader", HomePlace.HubDay, 3, "wagon")
    {
        Shown = static () => Instance.IsTraderUnlocked() && Comes,
        IsNew = static () => !AOTDManager.Instance.AOTDHasBeenViewed.Value,
        Click = static () => UIController.Instance.ShowTrader(),
    });

    /// <summary>In one of China's stores the game has no trader.</summary>
    public static bool Comes => !OstrixLocalization.IsCMMMChannnel();

    /// <summary>If the ship is large enough already when this is saved for the first time, the player counts as having met the trader.</summary>
    public void Initialise()
    {
        bool isKnown = npsManager.Instance.IsActive
            || ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController()?.GetAirshipUpgradeLevel() >= unlockShipLevel;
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

    /// <summary>Called when the ship has grown. On the first day that the trader comes, he introduces himself.</summary>
    public void OnZooUpgrade()
    {
        if (TraderPopupShown || !IsTraderUnlocked() || !Comes) return;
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
        .. Wares.Where(variant => (!checkOwn || variant.baseAnimalMeta?.HasZooSlotVerified() == true && !ZooManager.Instance.HasAnimal(variant))
            && variant.ShouldBeCounted() && !AnimalManager.Instance.IsAnimalLocked(variant.id, true))
    ];

    /// <summary>All animals that he may offer, now or when the player has come further.</summary>
    internal IEnumerable<AnimalVariantMeta> Wares =>
        from species in AnimalManager.Instance.GetAnimalsMeta()
        where !AnimalManager.Instance.IsStandaloneAnimal(species)
        from variant in species.animalVariantsMeta
        where !variantExceptions.Contains(variant.id) && !species.IsBossAnimal(variant) && variant.spawnChance > 0
            && PaymentManager.Instance.GetProductData(ProductOf(variant)) is not null
        select variant;

    public AnimalVariantMeta[] GetAnimalsOnOffer() =>
        [
            .. traderOffers.Where(static offer => offer.Value != "")
                .Select(static offer => AnimalManager.Instance.GetAnimalVariant(offer.Value)).OfType<AnimalVariantMeta>()
        ];

    public static string ProductOf(AnimalVariantMetaBase variant) => "iap_animal_" + variant.id;
}
