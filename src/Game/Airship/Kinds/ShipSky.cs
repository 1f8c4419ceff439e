namespace Trovano;

/// <summary>Clouds, balloons and birds round the ship. It flies past them, and what it has left behind comes again ahead.</summary>
public sealed class ShipSky : Component
{
    /// <summary>The stretch of sky that is kept filled, told from where the camera looks.</summary>
    const float Behind = -80, Length = 520;

    /// <summary>Things grow out of nothing over so many metres at both ends of it.</summary>
    const float GrowWithin = 40;

    const float MetresPerSecond = 2.4f, BobSeconds = 9, BobHeight = 1.2f;

    /// <summary>Rows of things along the ship, on the sides and at the heights where the camera sees past its hull.</summary>
    static readonly Row[] clouds =
    [
        new(Count: 6, new(-44, -56), Scatter: 10, Size: 0.95f), new(8, new(10, -92), 18, 1.4f), new(5, new(68, -46), 16, 1.2f),
        new(3, new(125, -60), 22, 1.9f),
    ];

    static readonly Row[] balloons = [new(Count: 4, new(-50, -32), Scatter: 4, Size: 0.75f), new(5, new(66, -16), 10, 0.95f)];

    readonly record struct Row(int Count, Vector2 Across, float Scatter, float Size);
    readonly record struct Passer(GameObject Thing, Vector3 Start, float Size);

    readonly List<Passer> passers = [];
    float age;

    public override void OnCreate()
    {
        // Dice of its own: the sky is the same at every visit, and takes nothing from the game's luck.
        var dice = new Dice(4);
        foreach (var row in clouds) Fill(row, ShipParts.Cloud, dice);
        foreach (var row in balloons) Fill(row, ShipParts.HotAirBalloon, dice);
        Object.Add(PassingBirds.Build("crane", count: 3, size: 1.5f));
    }

    void Fill(Row row, Func<int, GameObject> build, Dice dice)
    {
        for (int i = 0; i < row.Count; i++)
        {
            var across = row.Across + dice.InsideCircle * row.Scatter;
            float along = (i + dice.Range(0f, 0.6f)) * Length / row.Count;
            passers.Add(new(Object.Add(build(passers.Count)), new(across, along), row.Size * dice.Range(0.8f, 1.25f)));
        }
    }

    public override void OnUpdate()
    {
        age += Time.Step;
        float end = CameraTargetZoo.Instance.Position.Z + ZooView.Ahead + Behind;
        foreach (var (thing, start, size) in passers)
        {
            float along = start.Z - MetresPerSecond * age - end;
            along -= MathF.Floor(along / Length) * Length;
            thing.Position = new(start.X, start.Y + BobHeight * Wave.Sin(age / BobSeconds + start.Z), end + along);
            thing.LocalScale = new(size * Wave.Plateau(0, GrowWithin, Length - GrowWithin, Length, along));
        }
    }
}
