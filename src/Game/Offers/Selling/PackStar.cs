namespace Trovano;

/// <summary>What stands on the podium for a pack: its best piece, alive if possible.</summary>
/// <param name="Piece">The piece that is shown; null if the model stands for all of them.</param>
/// <param name="Degrees">Turned by this angle, the model faces the player.</param>
sealed record PackStar(Func<GameObject> Model, RewardInfo? Piece = null, float Degrees = 212)
{
    /// <summary>The best pieces come first: an animal, then a world, then a hat.</summary>
    static readonly (RewardType Type, Func<RewardInfo, Func<GameObject>?> Model)[] best =
    [
        (RewardType.Animal, static reward => OfAnimal(reward.GoodsId)),
        (RewardType.UnlockArea, static reward => reward.RewardArea is { } area ? OfWorld(area) : null),
        (RewardType.Hat, static reward => Array.Find(HatEntry.ReadAll(), hat => hat.Name == reward.GoodsId && hat.Shape != "") is { } hat ? OfHat(hat) : null),
    ];

    /// <summary>Without such a piece it is a chest with coins, or a pile of parcels if the pack contains something that is not counted.</summary>
    public static PackStar Of(IReadOnlyList<RewardInfo> goods)
    {
        foreach (var (type, model) in best)
            foreach (var reward in goods)
                if (reward.Type == type && model(reward) is { } star) return new(star, reward);
        return goods.Any(static reward => !reward.IsCountable())
            ? new(static () => Scenery.Build("Festivals", "all", "parcelPile"))
            : new(static () => Scenery.Build("Festivals", "all", "coinChest"), Degrees: 28);
    }

    /// <summary>A hat that hides the face looks strange without a head, so the player's own rider wears it.</summary>
    static Func<GameObject> OfHat(HatEntry hat) =>
        hat.StaysOnHead ? () => OwnRider.Wearing(hat.Name) : () => HatLook.Build(hat.Name, hat.Shape, hat.Trims, hat.Colours);

    public static Func<GameObject>? OfAnimal(string id) =>
        AnimalManager.Instance.GetAnimalVariant(id) is { } animal ? () => AnimalLook.Build(animal.genusName.Name, animal.id) : null;

    /// <summary>The first animal of a world.</summary>
    public static Func<GameObject>? OfWorld(Area area) =>
        AnimalManager.Instance.GetWorldAnimalMeta(area)?.animalsMeta.FirstOrDefault() is { } first ? OfAnimal(first.animalVariantsMeta[0].id) : null;
}
