namespace Trovano;

/// <summary>A nest: room for one pair, and the time until their baby is born. Both are saved.</summary>
public sealed class BreedingItemData
{
    const int HalfDay = SecondsIn.Day / 2;
    const int LeastPrice = 100;
    const float GrownShipFactor = 1.5f;

    readonly ZooAirshipType airshipType;
    readonly string activeBreedIdKey, breedingTimeKey;
    CloudString? savedId;

    public BreedingItemData(ZooAirshipType airshipType, string activeBreedIdKey, string breedingTimeKey)
    {
        (this.airshipType, this.activeBreedIdKey, this.breedingTimeKey) = (airshipType, activeBreedIdKey, breedingTimeKey);
        SecondsPassed();
    }

    public string ActiveBreedIdKey => KeyOf(airshipType, activeBreedIdKey);
    public string BreedingTimeKey => KeyOf(airshipType, breedingTimeKey);
    public CloudString activeBreedId => savedId ??= new(ActiveBreedIdKey, PersistenceType.Latest);

    /// <summary>The species and variant of the pair. After a restart it is null until <see cref="UpdateBreedingData"/> was called.</summary>
    public AnimalVariantMetaBase? activeBreedVariant { get; private set; }

    /// <summary>True if the saved animal is unknown or can't breed. Then the nest can only be cleared.</summary>
    public bool IsLost => activeBreedVariant is null && activeBreedId.Value != "";

    internal static string KeyOf(ZooAirshipType airshipType, string key) => airshipType switch
    {
        ZooAirshipType.REGULAR or ZooAirshipType.SPACE => key,
        ZooAirshipType.OCEAN => "ocean_" + key,
        _ => throw new InvalidOperationException("Unsupported"),
    };

    /// <summary>The second nest is only open with a membership.</summary>
    public bool IsOpen() => !activeBreedIdKey.Contains("subscribe", StringComparison.Ordinal)
        || SubscribeManager.Instance.IsSupportAddValueByType(SubscribePlusType.AddBreedingItem);

    public bool IsCanBreeding()
    {
        if (!IsOpen()) return false;
        if (IsLost) UpdateBreedingData();
        return activeBreedId.Value == "";
    }

    public void Breeding(AnimalVariantMetaBase? variant)
    {
        if (variant is null) return;
        activeBreedId.Value = variant.id;
        activeBreedVariant = variant;
        EventTimer.Instance.StartEventTimer(BreedingTimeKey, 0, save: true);
    }

    public void ClearBreedingData()
    {
        activeBreedId.Value = "";
        activeBreedVariant = null;
    }

    /// <summary>Looks up the saved animal. Returns true if it was bred elsewhere meanwhile, so that the nest is free again.</summary>
    public bool UpdateBreedingData()
    {
        activeBreedVariant = null;
        if (activeBreedId.Value is not { Length: > 0 } id) return false;
        if (AnimalManager.Instance.GetAnimalVariant(id) is not { } variant)
        {
            Log.Error($"Animal with id '{id}' couldn't be found");
            return false;
        }
        if (variant.IsCantBeBreed()) return false;
        if (!variant.hasBeenBred.Value)
        {
            activeBreedVariant = variant;
            return false;
        }
        ClearBreedingData();
        return true;
    }

    /// <summary>How long the pair needs in all, in seconds; -1 for an empty nest.</summary>
    public int GetBreedingTime() => activeBreedVariant is AnimalVariantMeta variant ? SecondsFor(variant) : -1;

    internal static int SecondsFor(AnimalVariantMeta variant) => (int)(Math.Clamp(variant.breedingTime, 0, BreedingManager.Instance.breedingMaxTime) * HalfDay);

    int SecondsPassed() => EventTimer.Instance.TimeSinceEvent(BreedingTimeKey);

    public int GetBreedingPassTime() => Math.Max(SecondsPassed(), 0);
    public int GetBreedingTimeRemaining() => Math.Max(GetBreedingTime() - SecondsPassed(), 0);
    public float GetBreedingTimeProgress() => 1 - PartLeft;

    /// <summary>From 1 when the pair moves in to 0 when the baby is born.</summary>
    float PartLeft => GetBreedingTime() is > 0 and var all ? (float)GetBreedingTimeRemaining() / all : 0;

    /// <summary>Changes the nest's time, as if the pair had moved in this many seconds ago.</summary>
    public void ReduceTime(int time) => EventTimer.Instance.StartEventTimer(BreedingTimeKey, time, save: true);

    /// <summary>Returns true if the baby was born just now. The caller has to save the game.</summary>
    public bool UpdateBreedingProgress()
    {
        if (activeBreedVariant is not { } variant || variant.IsCantBeBreed() || GetBreedingTimeRemaining() > 0) return false;
        BreedingManager.BeBred(variant);
        BreedingManager.Instance.OnBreedComplete(variant, wasSkipped: false);
        ClearBreedingData();
        return true;
    }

    /// <summary>The price in coins to have the baby now.</summary>
    public int GetFastForwardCost()
    {
        if (activeBreedVariant is null) return 0;
        float halfDays = (activeBreedVariant as AnimalVariantMeta)?.breedingTime ?? 0;
        float price = MathF.Max(BreedingManager.Instance.breedingCostScale * ZooManager.Instance.GetAverageTourValueForIAP() * halfDays, LeastPrice);
        if (ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR) is { } ship
            && ship.GetAirshipUpgradeLevel() >= ship.GetAirshipMaxUpgradeLevel() - 1) price *= GrownShipFactor;
        return EconomyManager.NiceRounding((int)MathF.Ceiling(price * PartLeft), isNeedZero: true);
    }
}
