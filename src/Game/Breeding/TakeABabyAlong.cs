namespace Trovano;

/// <summary>If the bot rides without a baby although it has one, it goes to the pen and takes it along.</summary>
sealed class TakeABabyAlong : Errand
{
    public override int Urgency => 30;

    public override bool IsDue => ZooManager.Instance.GetCompanionAnimal() is null && Parents is not null;

    public override Wish[] Way => IsOpen
        ? [new("Companion", 60), new("tabBaby", 45), new("info/Panel/Close", 20)]
        : Keeper.WayTo(Parents);

    public override Vector2? Touch(Glass glass) => IsOpen ? null : glass.FindPen(Parents);

    static AnimalMeta? Parents => ZooAirshipManager.Instance.lastAirshipLoaded != ZooAirshipType.REGULAR ? null
        : AnimalManager.Instance.GetAnimalsMeta().FirstOrDefault(static species =>
            AnimalManager.Instance.GetAnimalAirshipType(species) == ZooAirshipType.REGULAR
                && ZooManager.Instance.GetCompanionCountByGenus(species.genusName) > 0);

    static bool IsOpen => ZooAirshipManager.Instance.GetAirship()?.selectedEnclosure.Live?.genus == Parents?.genusName;
}
