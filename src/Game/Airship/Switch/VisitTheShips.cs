namespace Trovano;

/// <summary>The bot goes where it can still dive or fly among the stars, and home again when air or energy are used up.</summary>
sealed class VisitTheShips : Errand
{
    public override int Urgency => 30;
    public override bool IsDue => Wanted != ZooAirshipManager.Instance.lastAirshipLoaded;
    public override Wish[] Way => [new(Wanted switch { ZooAirshipType.OCEAN => "GoOcean", ZooAirshipType.SPACE => "GoSpace", _ => "GoRegular" }, 60), new("Ships", 40)];

    static ZooAirshipType Wanted
    {
        get
        {
            var (ships, energy) = (ZooAirshipManager.Instance, EnergyManager.Instance);
            if (ships.lastAirshipLoaded != ZooAirshipType.REGULAR && energy.CanPlay()) return ships.lastAirshipLoaded;
            foreach (var type in (ReadOnlySpan<ZooAirshipType>)[ZooAirshipType.OCEAN, ZooAirshipType.SPACE])
                if (ships.IsAirshipUnlocked(type) && energy.CanPlay(type)) return type;
            return ZooAirshipType.REGULAR;
        }
    }
}
