/*
 * Merges a festival's token shop from two sources into one list. InjectExchangeData replaces the
 * controller's list with what BuildFinalExchangeDataList makes of the record and of the rows
 * already there. Both sides meet in the group text: record rows are written with it, and shipped
 * rows are sorted into types by it.
 */
namespace Trovano;

/// <summary>Puts what a festival's record sells for tokens before the rows of the shipped table, and leaves out the rows that the record replaces.</summary>
public static class GenericSeasonalExchangeDataInjector
{
    public static void InjectExchangeData(GenericSeasonalEventRuntimeOnlineSpecialEventData? runtimeData, SpecialEventExchangeGiftCtr exchangeGiftController)
    {
        // Without a record or an exchange config the controller keeps its list untouched.
        if (runtimeData?.BaseData.ExchangeDataConfig is { } config)
            exchangeGiftController.specialEventExchangeDatas = BuildFinalExchangeDataList(config, exchangeGiftController.specialEventExchangeDatas);
    }

    /// <summary>
    /// A shipped row stays if its group names no known type, or if the config still wants local
    /// data for that type. Record rows that cannot be converted come back as null, and OfType drops
    /// them.
    /// </summary>
    public static List<SpecialEventExchangeData> BuildFinalExchangeDataList(GenericSeasonalExchangeDataConfig config,
        List<SpecialEventExchangeData> csvExchangeData) =>
    [
        .. (config.ExchangeData ?? []).Select(ConvertToSpecialEventExchangeData).OfType<SpecialEventExchangeData>(),
        .. csvExchangeData.Where(row => DetermineExchangeTypeFromCsvGroup(row.group) is not { } type || config.ShouldUseLocalDataForType(type)),
    ];

    /// <summary>
    /// Writes the reward as a table line so that Create can parse it: "hat_pumpkin" at cost 300 in
    /// group Hat becomes "hat_pumpkin,300,HatGroup".
    /// </summary>
    public static SpecialEventExchangeData? ConvertToSpecialEventExchangeData(GenericSeasonalExchangeRewardData data) =>
        SpecialEventExchangeData.Create($"{data.RewardId},{data.Cost},{ExchangeRewardTypeToGroupString(data.Group)}");

    /// <summary>
    /// The first match wins, so a group with both "animal" and "hat" in it counts as Animal.
    /// </summary>
    public static ExchangeRewardType? DetermineExchangeTypeFromCsvGroup(string group) => group.ToLowerInvariant() switch
    {
        var text when text.Contains("animal", StringComparison.Ordinal) => ExchangeRewardType.Animal,
        var text when text.Contains("hat", StringComparison.Ordinal) => ExchangeRewardType.Hat,
        var text when text.Contains("decoration", StringComparison.Ordinal) => ExchangeRewardType.Decoration,
        _ => null,
    };

    /// <summary>
    /// The text has to be readable by DetermineExchangeTypeFromCsvGroup: Hat gives "HatGroup",
    /// which leads back to Hat. A number outside the enum gives "UnknownGroup", which leads to
    /// null.
    /// </summary>
    public static string ExchangeRewardTypeToGroupString(ExchangeRewardType rewardType) => Enum.IsDefined(rewardType) ? rewardType + "Group" : "UnknownGroup";
}
