namespace Trovano;

public enum ExchangeRewardType { Animal, Hat, Decoration }

/// <summary>What a festival sells for its tokens, in addition to the shipped table. The switches tell which rows of that table stay.</summary>
public sealed class GenericSeasonalExchangeDataConfig
{
    public List<GenericSeasonalExchangeRewardData>? ExchangeData { get; set; }
    public bool? UseLocalDataForAnimals { get; set; }
    public bool? UseLocalDataForDecorations { get; set; }
    public bool? UseLocalDataForHats { get; set; }

    public bool ShouldUseLocalDataForType(ExchangeRewardType type) => type switch
    {
        ExchangeRewardType.Animal => UseLocalDataForAnimals,
        ExchangeRewardType.Hat => UseLocalDataForHats,
        ExchangeRewardType.Decoration => UseLocalDataForDecorations,
        _ => null,
    } == true;
}

public sealed class GenericSeasonalExchangeRewardData
{
    public string RewardId { get; set; } = "";
    public int Cost { get; set; }
    public ExchangeRewardType Group { get; set; }
}

/// <summary>The gifts of a festival, in addition to the shipped table. The switches tell which rows of that table stay, by what they are paid with.</summary>
public sealed class GenericSeasonalGiftDataConfig
{
    public List<GenericSeasonalGiftRewardData>? GiftData { get; set; }
    public bool? UseLocalDataForIap { get; set; }
    public bool? UseLocalDataForCoin { get; set; }
    public bool? UseLocalDataForBadge { get; set; }

    public bool ShouldUseLocalDataForType(GiftPurchaseType type) => type switch
    {
        GiftPurchaseType.Iap => UseLocalDataForIap,
        GiftPurchaseType.Badge => UseLocalDataForBadge,
        _ => UseLocalDataForCoin,
    } == true;
}

public sealed class GenericSeasonalGiftRewardData
{
    public string GiftId { get; set; } = "";
    public string RewardId { get; set; } = "";
    public string? FrontPurchase { get; set; }
    public string Purchase { get; set; } = "";
    public bool? RefreshEveryDay { get; set; }
    public int? LimitCount { get; set; }
    public int? LimitMax { get; set; }
    public string? ReplaceRewards { get; set; }
    public bool? SellOutHide { get; set; }
    public List<string>? Rewards { get; set; }
    public List<string>? ReplacementRewards { get; set; }
    public string? IconPath { get; set; }
    public string? TitleKey { get; set; }
    public bool? HasRegion { get; set; }
    public string? ReplacementIconPath { get; set; }
    public string? ReplacementTitleKey { get; set; }
    public bool? ReplacementHasRegion { get; set; }
}
