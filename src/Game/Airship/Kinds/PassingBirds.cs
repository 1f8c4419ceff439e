namespace Trovano;

/// <summary>A flock of birds that crosses the sky below the ship. After a while it comes again on another way.</summary>
public sealed class PassingBirds : Component
{
    const float Apart = 5, Behind = 4;

    /// <summary>Below the keel. Otherwise they would fly through the hull and the pens.</summary>
    const float Lowest = -40, Highest = -25;

    public float metresPerSecond = 15, restSeconds = 14, wayLength = 420;

    /// <summary>How far to the side of the ship they start, in metres.</summary>
    public float nearest = 60, farthest = 120;

    Vector3 start, way;
    float flown, rest;

    /// <summary>The birds fly in the shape of a V.</summary>
    public static GameObject Build(string species, int count, float size)
    {
        var flock = new GameObject("birds");
        for (int i = 0; i < count; i++)
        {
            var bird = flock.Add(AnimalLook.Build(species));
            int rank = (i + 1) / 2, side = i % 2 * 2 - 1;
            (bird.LocalPosition, bird.LocalScale) = (new(rank * side * Apart, 0, -rank * Behind), new(size));
            bird.Get<MeshRenderer>()!.CastsShadow = false;
            bird.Get<Animator>()!.Speed = 1 + 0.06f * i;
        }
        return flock.And<PassingBirds>();
    }

    public override void OnStart() => SetOut();

    void SetOut()
    {
        float side = Helper2D.RandomSign(), deck = CameraTargetZoo.Instance.Position.Z + ZooView.Ahead;
        start = new(side * World.Dice.Range(nearest, farthest), World.Dice.Range(Lowest, Highest), deck - wayLength * 0.25f);
        way = Vector3.Normalize(new(-side * World.Dice.Range(0.15f, 0.6f), 0, 1));
        Object.Rotation = Angles.Looking(way);
        (flown, rest) = (0, World.Dice.Range(restSeconds / 2, restSeconds));
    }

    public override void OnUpdate()
    {
        flown += metresPerSecond * Time.Step;
        Position = start + way * flown;
        if (flown > wayLength && (rest -= Time.Step) < 0) SetOut();
    }
}
