namespace Trovano;

/// <summary>What the bot sees ahead: walls, obstacles, animals, and things that are worth a detour.</summary>
sealed class Outlook(Clumsiness? clumsiness)
{
    const float Ahead = 104, Behind = 10, Aside = 40, WallStep = 8, WallHeight = 0.05f;
    const int Room = 128;

    readonly List<Collider> found = new(Room * 2);
    readonly List<SkyHazard> threats = new(Room);
    readonly (float Left, float Right)[] walls = new (float, float)[(int)(Ahead / WallStep) + 1];
    float from;

    public List<Seen> Obstacles { get; } = new(Room);
    public List<Seen> Herd { get; } = new(Room);
    public List<Seen> Prizes { get; } = new(Room);

    /// <summary>Everything that would end the ride on this animal.</summary>
    public List<Seen> Dangers { get; } = new(Room);

    public void Look(Vector3 at, Animal? steed)
    {
        Obstacles.Clear();
        Herd.Clear();
        Prizes.Clear();
        Dangers.Clear();
        FindWalls(at);
        var middle = at with { Y = 0, Z = at.Z + (Ahead - Behind) / 2 };
        Physics.OverlapBox(middle, new(Aside, Aside, (Ahead + Behind) / 2), found, Layers.Obstacle | Layers.Animal | Layers.Effects | Layers.Water);
        if (clumsiness is not null) found.RemoveAll(clumsiness.Overlooks);
        foreach (var collider in found)
            if (collider.Get<Animal>() is { } animal) Note(animal, collider, steed);
            else if (collider.Get<Pickup>() is { pickedUp: false }) Prizes.Add(Seen.Of(collider.Bounds));
            else if (collider.Get<Water>() is not null && Player.Instance.onFire) Prizes.Add(Seen.Of(collider.Bounds));
            else if (collider.Get<Fire>() is not null && steed is { resistFire: false })
                (RideGoals.AskForFire && !Player.Instance.onFire ? Prizes : Dangers).Add(Seen.Of(collider.Bounds));
            else if (collider.Get<Obstacle>() is { isLevelEdge: false, smashed: false } obstacle) Note(obstacle, collider, steed);

        // Things that fall from the sky. A player sees their mark on the ground and keeps out of it.
        threats.Clear();
        Scene.GetAll(threats);
        foreach (var threat in threats)
            if (threat.crater is not { On: true } && threat.Position.Z > at.Z && threat.Position.Z < at.Z + Ahead)
                Dangers.Add(new(Seen.FromAbove(threat.Position), new(threat.smashRadius), 0, threat.smashRadius));
    }

    /// <summary>The distance from a point to the wall; below 0 behind it.</summary>
    public float RoomToTheWall(Vector2 point)
    {
        float place = Math.Clamp((point.Y - from) / WallStep, 0, walls.Length - 1.001f), share = place % 1;
        var (near, far) = (walls[(int)place], walls[(int)place + 1]);
        return MathF.Min(point.X - float.Lerp(near.Left, far.Left, share), float.Lerp(near.Right, far.Right, share) - point.X);
    }

    void FindWalls(Vector3 at)
    {
        from = at.Z;
        (float Left, float Right) last = (at.X - Aside, at.X + Aside);
        for (int i = 0; i < walls.Length; i++)
        {
            var middle = new Vector3((last.Left + last.Right) / 2, WallHeight, from + i * WallStep);
            walls[i] = last = (Wall(middle, -Vector3.UnitX) ?? last.Left, Wall(middle, Vector3.UnitX) ?? last.Right);
        }
    }

    static float? Wall(Vector3 from, Vector3 way) => Physics.Ray(from, way, 2 * Aside, Layers.SideObstacle)?.Point.X;

    void Note(Obstacle obstacle, Collider body, Animal? steed)
    {
        var seen = Seen.Of(body.Bounds);
        Obstacles.Add(seen);
        if (steed is null || !IsInTheWay(seen, steed)) return;
        if (obstacle.smashStrength >= steed.smashStrength) Dangers.Add(seen);
        else if (RideGoals.AskToSmash(obstacle, steed)) Prizes.Add(seen);
    }

    void Note(Animal animal, Collider body, Animal? steed)
    {
        const float lungeOfAnAlligator = 2;
        if (animal == steed || animal.state is not (AnimalState.running or AnimalState.idle or AnimalState.knockback)) return;
        var seen = Seen.Of(body.Bounds, Seen.Heading(animal.currentAngle) * animal.speed, animal);
        Herd.Add(seen);
        if (steed is null || !IsInTheWay(seen, steed)) return;
        if (RideGoals.AskToSmash(animal, steed) && CanSmash(steed, animal)) Prizes.Add(seen);
        else if (!GoesThrough(steed, animal))
            Dangers.Add(animal is Alligator && steed.edible ? seen with { HalfSize = seen.HalfSize + new Vector2(lungeOfAnAlligator) } : seen);
    }

    static bool GoesThrough(Animal steed, Animal other) => steed is Elephant && other.smashStrength < steed.smashStrength;

    /// <summary>Whether the steed could run over the other animal or eat it. As this is risky, the bot only does it for missions.</summary>
    static bool CanSmash(Animal steed, Animal other) =>
        GoesThrough(steed, other) || steed.smashAnimals && other.smashStrength < steed.smashStrength
        || steed is AnimalPredator { angerStage: < 2 } hunter && hunter.Eats(other);

    /// <summary>Whether the thing is at the height of the steed. An angry steed leaps or swoops, so for it everything is in the way.</summary>
    static bool IsInTheWay(in Seen thing, Animal steed)
    {
        const float spare = 0.5f;
        var breast = steed.frontCollider!.Bounds;
        return steed.angerStage > 1 || thing.Top > breast.Min.Y - spare && thing.Bottom < breast.Max.Y + spare;
    }
}
