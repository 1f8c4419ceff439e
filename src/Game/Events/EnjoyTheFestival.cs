namespace Trovano;

/// <summary>
/// The bot takes what the festival's missions have brought, and saves its tokens for the festival's animal.
/// Hats and the rest come after that.
/// </summary>
sealed class EnjoyTheFestival : Errand
{
    static SpecialEventFestival? Festival => SpecialEventManager.Existing?.Festival as SpecialEventFestival;

    static SpecialEventExchangeData? Wanted
    {
        get
        {
            if (Festival is not { GiftCtr: SpecialEventExchangeGiftCtr shop } festival) return null;
            // The festival of pictures has nothing to buy.
            if (festival is SpecialEventPuzzle) return null;
            var treasures = shop.specialEventExchangeDatas.FindAll(static row => row.Reward is { Type: not RewardType.Coin } reward && !reward.IsOwn());
            var next = treasures.Find(row => row.Reward!.GoodsId == festival.Animal?.id) ?? treasures.MinBy(static row => row.cost);
            return next?.cost <= festival.tokensCollected.Value ? next : null;
        }
    }

    static bool HasMissions => Festival?.MissionCtr?.Missions.Any(static mission => mission.CanBeTaken) == true;

    public override int Urgency => 68;
    public override bool IsDue => GM.Instance.gameState == GameState.Zoo && (HasMissions || Wanted is not null);

    public override Wish[] Way =>
    [
        .. Wanted is { } wanted ? [new(wanted.rewardId + "/Buy", 90), new("festivalExchange", 75)] : Array.Empty<Wish>(),
        .. HasMissions ? [new("Missions/Take", 85), new("festivalMissions", 70)] : Array.Empty<Wish>(),
        new($"SpecialEvent_{Festival?.eventId}", 40),
    ];
}
