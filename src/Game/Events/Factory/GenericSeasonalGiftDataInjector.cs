/*
 * Merges a festival's gifts into the controller's gift list in two steps. The reward groups that
 * the record describes are registered with the RewardManager, and then the record's gifts are
 * turned into table lines, parsed, and put before the shipped gifts that the config lets stay. The
 * record's gifts thus go through the same parser as a line of text would.
 */
namespace Trovano;

/// <summary>Puts the gifts of a festival's record before the shipped ones, and makes their groups of rewards known first.</summary>
public static class GenericSeasonalGiftDataInjector
{
    /// <summary>
    /// The limit written for a gift whose record gives no LimitCount.
    /// </summary>
    const int UsualLimit = 2;

    public static void InjectGiftData(GenericSeasonalEventRuntimeOnlineSpecialEventData? runtimeData, SpecialEventExchangeGiftCtr giftController)
    {
        // Without a gift config nothing is registered and the controller's gifts stay as they are.
        if (runtimeData?.BaseData.GiftDataConfig is not { } config) return;
        RegisterRewardGroups(config);
        giftController.InjectSpecialEventGiftData(BuildFinalGiftDataList(config, giftController.specialEventGiftDatas, giftController.specialEvent.eventId));
    }

    static void RegisterRewardGroups(GenericSeasonalGiftDataConfig config)
    {
        var rewards = RewardManager.Instance;
        foreach (var gift in config.GiftData ?? [])
        {
            // Only a gift with an icon of its own describes a new group. Without one, RewardId is
            // passed on unregistered.
            if (gift.IconPath is { Length: > 0 } icon && gift.RewardId != "")
                rewards.RegisterRewardGroup(gift.RewardId, icon, gift.Rewards, gift.TitleKey ?? "", gift.HasRegion == true);
            // The replacement is registered on its own terms, even if the first group was not. Its
            // title falls back to the gift's title and then to empty text.
            if (gift.ReplacementIconPath is { Length: > 0 } other && gift.ReplaceRewards is { Length: > 0 } group)
                rewards.RegisterRewardGroup(group, other, gift.ReplacementRewards,
                    gift.ReplacementTitleKey ?? gift.TitleKey ?? "", gift.ReplacementHasRegion == true);
        }
    }

    /// <summary>
    /// Shipped gifts are kept or dropped by purchase type, not by gift id, so one answer of the
    /// config decides for all shipped gifts of that type.
    /// </summary>
    public static List<SpecialEventGiftData> BuildFinalGiftDataList(GenericSeasonalGiftDataConfig config,
        List<SpecialEventGiftData> csvGiftData, string eventId) =>
    [
        .. (config.GiftData ?? []).Select(gift => ConvertToSpecialEventGiftData(gift, eventId)).OfType<SpecialEventGiftData>(),
        .. csvGiftData.Where(gift => config.ShouldUseLocalDataForType(gift.GetPurchaseType())),
    ];

    public static SpecialEventGiftData? ConvertToSpecialEventGiftData(GenericSeasonalGiftRewardData data, string eventId) =>
        SpecialEventGiftData.Create(LineOf(data), eventId);

    /// <summary>
    /// The order of these nine values is the column order that Create is given, so a value may not
    /// move or contain a comma. Null becomes an empty column: with both limits and ReplaceRewards
    /// missing, the line has 2 and 0 as limits and ends in a comma.
    /// </summary>
    internal static string LineOf(GenericSeasonalGiftRewardData data) => string.Join(',',
        data.GiftId, data.FrontPurchase, data.Purchase, Flag(data.RefreshEveryDay), data.LimitCount ?? UsualLimit, data.LimitMax ?? 0, data.RewardId,
        Flag(data.SellOutHide), data.ReplaceRewards);

    /// <summary>
    /// Null counts as false. The words are lower case, unlike those of bool.ToString.
    /// </summary>
    static string Flag(bool? on) => on == true ? "true" : "false";
}
