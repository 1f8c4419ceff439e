namespace Trovano;

/// <summary>A pair sits in its nest, and a film would bring the baby nearer: the bot goes to the breeding pen and watches it.</summary>
sealed class HurryTheBaby : Errand
{
    /// <summary>A day has only so many films, and the baby comes by itself: half of them stay for missions that he wants to be rid of.</summary>
    const int FilmsKept = 6;

    public override int Urgency => 35;

    public override bool IsDue => BreedingFilm.IsOffered && PublisherLink.Publisher.Adverts.FilmsLeft > FilmsKept && ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.REGULAR
        && (GM.Instance.gameState != GameState.Zoo || ZooAirshipManager.Instance.IsAtRest)
        && BreedingManager.Instance.breedingData.activeBreedList.Exists(static nest => nest.GetBreedingTimeRemaining() > 0);

    public override Wish[] Way => IsOpen ? [new("Nests/Film", 60)] : Keeper.WayTo(ZooAirshipManager.Instance.GetAirship()?.breedingEnclosure);

    public override Vector2? Touch(Glass glass) => IsOpen ? null : glass.FindPen(null);

    static bool IsOpen => ZooAirshipManager.Instance.GetAirship() is { selectedEnclosure: ZooBreedingEnclosure };
}
