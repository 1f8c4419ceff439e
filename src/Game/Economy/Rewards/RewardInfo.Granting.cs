namespace Trovano;

// How a reward is given. Nothing is shown here, because the player owns it before he sees it.
public partial class RewardInfo
{
    /// <summary>Gives this reward alone, shows it if asked to, and calls back when the show is over.</summary>
    public void Handle(string source, bool isTransition, Action? onAniEnd) => RewardManager.Instance.HandleOne(this, source, isTransition, onAniEnd);

    /// <summary>What the player gets for it today: he may own it by now, and tokens become coins when their festival is over.</summary>
    internal RewardInfo ForNow()
    {
        if (!Kind.IsTaken(this)) return new() { Type = RewardType.Coin, GoodsId = "rewardcoin", rewardCount = 1, Radio = RewardCount * Kind.MinutesEach };
        return Replacement != "" && IsOwn() && RewardManager.Instance.GetReward(Replacement) is { } other ? other.ForNow() : this;
    }

    /// <summary>
    /// Rewards that depend on luck are drawn here, before anything is saved. So closing the game does not draw again. All
    /// other rewards are returned as they are.
    /// </summary>
    internal virtual IEnumerable<RewardInfo> Draw() => (Type, GoodsId) switch
    {
        (RewardType.Animal, RANDOM_ANIMAL) => Like(ZooManager.Instance.GetAvailableRandomAnimal(RewardCount)),
        (RewardType.Animal, RANDOM_EPIC_ANIMAL) => Like(ZooManager.Instance.GetAvailableEpicRandomAnimal(RewardCount)),
        (RewardType.Hat, RANDOM_HAT) => HatManager.Instance.PickOneRandomHat() is >= 0 and var hat ? Like([HatManager.Instance.hatList[hat].Object.Name]) : [],
        (RewardType.UnlockArea, RANDOM_SPACE_AREA) => ZooAirshipUpgradeManager.Instance.GetLockedArea(ZooAirshipType.SPACE)
            .FindAll(static area => !RewardManager.Instance.IsPromised(area.ToString())) is { Count: > 0 } locked
            ? Like([World.Dice.Pick(locked).ToString()]) : [],
        _ => [this],
    };

    IEnumerable<RewardInfo> Like(List<string>? goods) =>
        goods?.Select(id => new RewardInfo { Type = Type, GoodsId = id, rewardCount = 1,
            TryDay = TryDay, SubscribeTryDay = SubscribeTryDay, Replacement = Replacement }) ?? [];

    /// <summary>The decoration that was won, in the world where it was put up.</summary>
    internal DecorationData? Won { get; private set; }

    internal void Grant(string source)
    {
        if (IsLent && Type is RewardType.Animal or RewardType.UnlockArea or RewardType.Hat) Lend();
        else if (Kind.Own is { } own) own(this);
        else Kind.Add?.Invoke(this, RewardCount, source);
    }

    void Lend()
    {
        string lent = RewardArea is { } area && Type == RewardType.UnlockArea ? area.ToString() : GoodsId;
        TryManager.Instance.SetStandaloneRewardTarget(lent, Math.Max(SubscribeTryDay, TryDay), Type == RewardType.Animal && SubscribeTryDay > 0);
    }

    internal void PutUp()
    {
        Won = DecorationManager.Instance.UnlockDecoration(GoodsId);
        DecorationManager.Instance.UpdateDecoration(Won);
    }

    internal void BringBaby()
    {
        if (AnimalManager.Instance.IsAnimalLocked(GoodsId, true) || BabyVariant is not { } variant) return;
        variant.hasBeenBred.Value = true;
        variant.ApplyPassiveBabyUpgrades();
    }

    /// <summary>The festival for these tokens: their own, or else whichever runs now.</summary>
    internal SpecialEventBase? Festival()
    {
        string id = GoodsId.Replace(RewardInfoUtils.REWARD_TYPE_SPECIAL_TOKEN_PREFIX, "").TrimStart('_', ' ');
        var festivals = SpecialEventManager.Instance;
        return id != "" && festivals.GetActiveEvent(id, strict: false) is { } named ? named : festivals.Festival;
    }
}
