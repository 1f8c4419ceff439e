namespace Trovano;

/// <summary>What the play report tells about the zoo. These lines are missing if the game ended before the animals were loaded.</summary>
static class ZooFigures
{
    static IEnumerable<AnimalMeta> Species => AnimalManager.Existing?.GetAnimalsMeta() ?? [];

    [Reported] public static int AirshipLevel => ZooAirshipUpgradeManager.Existing?.GetRegularAirshipLevel() ?? 0;
    [Reported] static int AnimalsOwned => ZooManager.Existing?.AnimalCountTotal_AlreadyGet() ?? 0;
    [Reported] public static int PensBuilt => Species.Count(static species => !species.genusName.IsGroup && species.enclosureBuilt.Value);
    [Reported] static int SpeciesOwned => Species.Count(static species => ZooManager.Instance.GetGenusAnimalCount(species.genusName) > 0);
}
