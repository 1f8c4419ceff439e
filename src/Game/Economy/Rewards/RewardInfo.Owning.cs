namespace Trovano;

// Whether the player has it, or has to wait for it.
public partial class RewardInfo
{
    /// <summary>What is only lent does not count: it can still be won.</summary>
    public virtual bool IsOwn() => Type switch
    {
        RewardType.Animal => ZooManager.Instance.HasAnimalById(GoodsId),
        RewardType.UnlockArea when GoodsId == RANDOM_SPACE_AREA => ZooAirshipUpgradeManager.Instance.GetLockedArea(ZooAirshipType.SPACE).Count == 0,
        RewardType.UnlockArea => RewardArea is { } area && ZooAirshipUpgradeManager.Instance.IsAreaUnlocked(area) && !WorldManager.Instance.IsOnlyLent(area),
        RewardType.Hat when GoodsId == RANDOM_HAT => !HatManager.Instance.HasRandomHat(),
        RewardType.Hat => HatManager.Instance.hatsUnlocked.ElementAtOrDefault(hatIndex) is { Value: true },
        RewardType.Decoration => DecorationManager.Instance.IsDecorationUnlock(GoodsId),
        RewardType.PvpAvatar => PVPManager.Instance.data.IsAvatarOwned(GoodsId),
        RewardType.BabyAnimal => !AnimalManager.Instance.IsAnimalLocked(GoodsId, true) && BabyVariant is { hasBeenBred.Value: true },
        _ => false,
    };

    /// <summary>The area that it names; none for anything else.</summary>
    public Area? RewardArea => Enum.TryParse(GoodsId, ignoreCase: true, out Area area) && area != Area.None && Enum.IsDefined(area) ? area : null;

    AnimalVariantMeta? BabyVariant => AnimalManager.Instance.GetAnimalVariant(GoodsId) is { cantBeBreed: false } variant ? variant : null;

    public virtual bool IsLocked() => Type switch
    {
        RewardType.Animal or RewardType.BabyAnimal => AnimalManager.Instance.IsAnimalLocked(GoodsId, true) && !RewardManager.Instance.IsWaiting(GoodsId),
        RewardType.Decoration => !DecorationManager.Instance.IsDecorationAvailable(GoodsId),
        _ => false,
    };

    /// <summary>How to get there.</summary>
    public virtual string GetLockedDesc() => Type switch
    {
        RewardType.Animal or RewardType.BabyAnimal => AnimalManager.Instance.GetAnimalUnlockedDesc(GoodsId),
        RewardType.Decoration => DecorationManager.Instance.GetDecoration(GoodsId, false)?.GetUnlockedDesc() ?? "",
        _ => "",
    };

    /// <summary>The airship that could still grow.</summary>
    public bool IsMaxLevel() => Type == RewardType.UnlockPoint
        && ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR) is { } ship
        && ship.GetAirshipUpgradeLevel() >= ship.GetAirshipMaxUpgradeLevel();
}
