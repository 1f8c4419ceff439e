namespace Trovano;

/// <summary>Leads the player past the title and the zoo into a ride in the chosen world.</summary>
sealed class StraightRide : Component
{
    Area area;
    string? steedId;

    public static bool IsWanted => Scene.First<StraightRide>() is not null;

    public static void To(Area area, string? steedId)
    {
        var o = new GameObject("straight ride") { SurvivesLoads = true };
        var ride = o.Add<StraightRide>(r => (r.area, r.steedId) = (area, steedId));
        o.Add<ZooVisit>(visit => visit.then = () => ride.Run(ride.Begin()));
        Scene.Add(o);
    }

    Steps Begin()
    {
        QuickRun.OpenAll(area);
        if (steedId is not null) QuickRun.Choose(AnimalManager.Instance.GetAnimalVariant(steedId));
        yield return Until(static () => GM.Instance.TransitionToGame());
    }
}

/// <summary>In a game that was started for one world the bot only rides, and does nothing in the zoo.</summary>
sealed class RideAgain : Errand
{
    public override int Urgency => 1000;
    public override bool IsDue => StraightRide.IsWanted;
    public override Wish[] Way => new Ride().Way;
}
