namespace Trovano;

// Whether the player owns a reward, or has to wait for it.
public partial class RewardInfo
{
    /// <summary>What is only lent does not count, because the player can still win it.</summary>
    public virtual bool IsOwn() => Kind.IsOwned(this);

    internal RewardKind Kind => RewardKinds.Of(Type);

    internal bool HasBaby => !AnimalManager.Instance.IsAnimalLocked(GoodsId, true) && BabyVariant is { hasBeenBred.Value: true };

    /// <summary>Whether this is an animal that has no place on the ship yet, and waits for it if it is given now.</summary>
    internal bool MovesInLater => Type == RewardType.Animal && !IsLent && AnimalManager.Instance.GetAnimalVariant(GoodsId) is not null
        && AnimalManager.Instance.IsAnimalLocked(GoodsId, needBaseAnimal: true);

    /// <summary>The world that the reward opens; null for all other rewards.</summary>
    public Area? RewardArea => Enum.TryParse(GoodsId, ignoreCase: true, out Area area) && area != Area.None && Enum.IsDefined(area) ? area : null;

    AnimalVariantMeta? BabyVariant => AnimalManager.Instance.GetAnimalVariant(GoodsId) is { cantBeBreed: false } variant ? variant : null;

    public virtual bool IsLocked() => Type switch
    {
        RewardType.Animal or RewardType.BabyAnimal => AnimalManager.Instance.IsAnimalLocked(GoodsId, true) && !RewardManager.Instance.IsWaiting(GoodsId),
        RewardType.Decoration => !DecorationManager.Instance.IsDecorationAvailable(GoodsId),
        _ => false,
    };

    /// <summary>Tells what the player has to do before he can have it.</summary>
    public virtual string GetLockedDesc() => Type switch
    {
        RewardType.Animal or RewardType.BabyAnimal => AnimalManager.Instance.GetAnimalUnlockedDesc(GoodsId),
        RewardType.Decoration => DecorationManager.Instance.GetDecoration(GoodsId, false)?.GetUnlockedDesc() ?? "",
        _ => "",
    };

    /// <summary>True for a level of the airship when the airship cannot grow any more.</summary>
    public bool IsMaxLevel() => Type == RewardType.UnlockPoint && UnlockAreaManager.Instance.HasAllPoints;
}
