namespace Trovano;

/// <summary>
/// An errand of the test bot: visits the ocean and the space airship in turns while it can start runs there, and goes home when oxygen and
/// energy are used up. Without taking turns it would not see space for hours during a festival.
/// </summary>
sealed class VisitTheShips : Errand
{
    public override int Urgency => 30;
    public override bool IsDue => Wanted != ZooAirshipManager.Instance.lastAirshipLoaded;
    public override Wish[] Way =>
        [new(Wanted switch { ZooAirshipType.OCEAN => "GoOcean", ZooAirshipType.SPACE => "GoSpace", _ => "GoRegular" }, 60), new("Ships", 40)];

    static ZooAirshipType Wanted
    {
        get
        {
            var (ships, energy) = (ZooAirshipManager.Instance, EnergyManager.Instance);
            if (ships.lastAirshipLoaded != ZooAirshipType.REGULAR && energy.CanPlay()) return ships.lastAirshipLoaded;
            const int ridesOfATurn = 4;
            bool isForTheSea = GM.Instance.TotalGameCount / ridesOfATurn % 2 == 0;
            foreach (var type in (ReadOnlySpan<ZooAirshipType>)(isForTheSea
                ? [ZooAirshipType.OCEAN, ZooAirshipType.SPACE] : [ZooAirshipType.SPACE, ZooAirshipType.OCEAN]))
                if (ships.IsAirshipUnlocked(type) && energy.CanPlay(type)) return type;
            return ZooAirshipType.REGULAR;
        }
    }
}
