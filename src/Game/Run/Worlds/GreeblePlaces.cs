namespace Trovano;

/// <summary>The places on an obstacle where festivals may put something: at its foot, on top of it, or hanging from it.</summary>
static class GreeblePlaces
{
    const float Beside = 0.8f, BoughHeight = 0.62f, LowestBough = 3.4f, ShelfOfABank = 0.3f, NearBank = 3.2f, FarBank = 8, InTheGround = 0.3f;

    /// <summary>Which of a festival's fixed decorations belongs there: the first is for doors, the second for gates.</summary>
    const int OnDoors = 0, InGates = 1;

    public static void Add(Obstacle obstacle, Prop about)
    {
        if ((about.Wreath ?? about.Garland) is { } fixedPlace)
        {
            obstacle.fixOrderLevelObjPlacements = [Place(obstacle, "FGP", fixedPlace)];
            obstacle.fixOrderLevelReplacementindex = about.Wreath is null ? InGates : OnDoors;
        }
        if (about.Spans || about.Solid is not [var body, ..]) return;
        var half = body.Size / 2;
        obstacle.groundGreeblePlacements = [Place(obstacle, "GGP", new(half.X + Beside, 0, -half.Z))];
        float top = body.Centre.Y + half.Y;
        if (about.Kind != ObstacleType.Tree) obstacle.raisedGreeblePlacements = [Place(obstacle, "RGP", new(0, top, 0))];
        else if (top > LowestBough) obstacle.hangingGreeblePlacements = [Place(obstacle, "HGP", new(half.X + Beside, top * BoughHeight, -half.Z - Beside))];
    }

    /// <summary>Places on the bank beside the track: on its turf, and on the land behind.</summary>
    public static void AddToBank(Obstacle wall)
    {
        wall.groundGreeblePlacements =
            [Place(wall, "GGP", new(0, ShelfOfABank, WallTile.Length * 0.25f)), Place(wall, "GGP", new(0, ShelfOfABank, WallTile.Length * 0.75f))];
        wall.bankGreeblePlacements = [Place(wall, "BGP", new(-NearBank, 0, WallTile.Length * 0.5f)), Place(wall, "BGP", new(-FarBank, 0, WallTile.Length))];
    }

    /// <summary>Puts the places behind the turf onto the ground, whose height is different in each zone.</summary>
    public static void SettleOnLand(Obstacle wall, Bank bank)
    {
        foreach (var place in wall.bankGreeblePlacements)
            place.LocalPosition = place.LocalPosition with { Y = bank.Land.At(-place.LocalPosition.X) - InTheGround };
    }

    static GameObject Place(Obstacle on, string name, Vector3 at) => on.Object.Add(new GameObject(name) { LocalPosition = at });
}
