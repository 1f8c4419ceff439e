namespace Trovano;

/// <summary>
/// The bot goes where it can still dive or fly among the stars, in turns, and home again when air or energy are used up. The stars would else
/// wait until the last air is breathed, which takes hours during a festival.
/// </summary>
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
            const int ridesOfATurn = 4;
            bool isForTheSea = GM.Instance.TotalGameCount / ridesOfATurn % 2 == 0;
            foreach (var type in (ReadOnlySpan<ZooAirshipType>)(isForTheSea ? [ZooAirshipType.OCEAN, ZooAirshipType.SPACE] : [ZooAirshipType.SPACE, ZooAirshipType.OCEAN]))
                if (ships.IsAirshipUnlocked(type) && energy.CanPlay(type)) return type;
            return ZooAirshipType.REGULAR;
        }
    }
}
