namespace Trovano;

/// <summary>If a film would shorten the time until a baby is born, the bot goes to the breeding pen and watches it.</summary>
sealed class HurryTheBaby : Errand
{
    /// <summary>How many of the day's films the bot keeps to replace missions, because babies are also born without films.</summary>
    const int FilmsKept = 6;

    public override int Urgency => 35;

    public override bool IsDue => BreedingFilm.IsOffered && PublisherLink.Publisher.Adverts.FilmsLeft > FilmsKept
        && ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.REGULAR
        && (GM.Instance.gameState != GameState.Zoo || ZooAirshipManager.Instance.IsAtRest)
        && BreedingManager.Instance.breedingData.activeBreedList.Exists(static nest => nest.GetBreedingTimeRemaining() > 0);

    public override Wish[] Way => IsOpen ? [new("Nests/Film", 60)] : Keeper.WayTo(ZooAirshipManager.Instance.GetAirship()?.breedingEnclosure);

    public override Vector2? Touch(Glass glass) => IsOpen ? null : glass.FindPen(null);

    static bool IsOpen => ZooAirshipManager.Instance.GetAirship() is { selectedEnclosure: ZooBreedingEnclosure };
}
