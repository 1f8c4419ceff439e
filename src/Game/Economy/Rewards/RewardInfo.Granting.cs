namespace Trovano;

// How it becomes the player's. Nothing is shown here: what is shown is owned already.
public partial class RewardInfo
{
    /// <summary>Gives this one thing, shows it if that is asked for, and tells when the show is over.</summary>
    public void Handle(string source, bool isTransition, Action? onAniEnd) => RewardManager.Instance.HandleOne(this, source, isTransition, onAniEnd);

    /// <summary>
    /// Luck decides before anything is written down, so that closing the game doesn't roll the dice again. Whatever isn't left to chance is itself.
    /// </summary>
    internal IEnumerable<RewardInfo> Draw() => (Type, GoodsId) switch
    {
        (RewardType.Animal, RANDOM_ANIMAL) => Like(ZooManager.Instance.GetAvailableRandomAnimal(RewardCount)),
        (RewardType.Animal, RANDOM_EPIC_ANIMAL) => Like(ZooManager.Instance.GetAvailableEpicRandomAnimal(RewardCount)),
        (RewardType.Hat, RANDOM_HAT) => HatManager.Instance.PickOneRandomHat() is >= 0 and var hat ? Like([HatManager.Instance.hatList[hat].Object.Name]) : [],
        (RewardType.UnlockArea, RANDOM_SPACE_AREA) => ZooAirshipUpgradeManager.Instance.GetLockedArea(ZooAirshipType.SPACE)
            .FindAll(static area => !RewardManager.Instance.IsPromised(area.ToString())) is { Count: > 0 } locked ? Like([World.Dice.Pick(locked).ToString()]) : [],
        _ => [this],
    };

    IEnumerable<RewardInfo> Like(List<string>? goods) =>
        goods?.Select(id => new RewardInfo { Type = Type, GoodsId = id, rewardCount = 1, TryDay = TryDay, SubscribeTryDay = SubscribeTryDay }) ?? [];

    /// <summary>Of the worlds where it could stand, the one in which it was put up.</summary>
    internal DecorationData? Won { get; private set; }

    internal void Grant(string source)
    {
        if (IsLent && Type is RewardType.Animal or RewardType.UnlockArea or RewardType.Hat) Lend();
        else if (IsCountable()) Add(RewardCount, source);
        else Own();
    }

    void Lend()
    {
        string lent = RewardArea is { } area && Type == RewardType.UnlockArea ? area.ToString() : GoodsId;
        TryManager.Instance.SetStandaloneRewardTarget(lent, Math.Max(SubscribeTryDay, TryDay), Type == RewardType.Animal && SubscribeTryDay > 0);
    }

    /// <summary>More of what the player can have any number of.</summary>
    void Add(int count, string source)
    {
        Action? add = Type switch
        {
            RewardType.Coin when count > 0 => () => EarnCoins(count, source),
            RewardType.UnlockPoint => () => UnlockAreaManager.Instance.AddUnlockPoint(count),
            RewardType.Energy => () => EnergyManager.Instance.EarnEnergy(count, false),
            RewardType.BossPresent => () => SpecialBossManager.Instance.AddPresent(count, true),
            RewardType.SpeicalPresent => () => Festival()?.EarnTokens(count),
            RewardType.LuckyTicket => () => LuckyDrawManager.Instance.AddDrawTicketNumber(count),
            RewardType.Badge => () => BadgeManager.Instance.EarnBadge(count, source),
            RewardType.VipExp => () => VipManager.Instance.vipUserData.AddVipExp(count),
            RewardType.PvpTicket when GoodsId.Contains("day", StringComparison.Ordinal) => () => PVPManager.Instance.data.ActiveUnlimitTime(count),
            RewardType.PvpTicket => () => PVPManager.Instance.data.UpdatePlayTime(count, true),
            RewardType.Buff => () => BuffManager.Instance.AddBuff(GoodsId, count),
            RewardType.Diamond => () => EvolutionManager.Instance.Diamond += count,
            _ => null,
        };
        add?.Invoke();
    }

    static void EarnCoins(int count, string source)
    {
        EconomyManager.Instance.EarnMoney(count, source, "OfferPacksReward");
        if (source != EXCHANGE) Report.Basic(ThinkingDataBaseEventsConstants.PK_BUY_COIN, count);
    }

    /// <summary>What is the player's once and for all.</summary>
    void Own()
    {
        switch (Type)
        {
            case RewardType.Animal:
                ZooManager.Instance.AddAnimalByAnimalId(GoodsId);
                EconomyManager.Instance.EnsurePurchaseAbilityUnlockConsistency();
                break;
            case RewardType.UnlockArea when RewardArea is { } area:
                UnlockAreaManager.Instance.PurchaseSuccessUnlockArea(area);
                break;
            case RewardType.Hat:
                HatManager.Instance.UnlockSpecificHat(hatIndex);
                break;
            case RewardType.Decoration:
                Won = DecorationManager.Instance.UnlockDecoration(GoodsId);
                DecorationManager.Instance.UpdateDecoration(Won);
                break;
            case RewardType.PvpAvatar:
                PVPManager.Instance.data.ActiveAvatar(GoodsId);
                break;
            case RewardType.BabyAnimal when !AnimalManager.Instance.IsAnimalLocked(GoodsId, true) && BabyVariant is { } variant:
                variant.hasBeenBred.Value = true;
                variant.ApplyPassiveBabyUpgrades();
                break;
        }
    }

    /// <summary>The festival whose tokens they are; any other that runs takes them too.</summary>
    internal SpecialEventBase? Festival()
    {
        string id = GoodsId.Replace(RewardInfoUtils.REWARD_TYPE_SPECIAL_TOKEN_PREFIX, "").TrimStart('_', ' ');
        var festivals = SpecialEventManager.Instance;
        return festivals.GetActiveEvent(id, strict: false) ?? festivals.GetActiveEvent("", strict: true);
    }
}
