namespace Game.Tests.Run;

/// <summary>Whatever can end a run is in sight two seconds before, at the lowest and at the highest speed of a run.</summary>
public class SightTests : RunGame
{
    const float Ahead = 2, Step = 8, Tallest = 9;
    const int Places = 5;

    static readonly float[] speeds = [27, 27 * 2.3f];

    readonly DepthPicture picture = new();
    readonly List<Collider> found = [];

    /// <summary>The lands with the zones that have most dangers.</summary>
    [Theory, InlineData(Area.jungle), InlineData(Area.arctic), InlineData(Area.greatwall)]
    public void Nothing_kills_unseen(Area land)
    {
        EnterTheZoo();
        // Makes the track the same, however much chance the zoo has used before.
        World.Seed(1);
        SetOut(land, headStart: 1010);
        Rider._speedScale = Rider.speedScaleMax;
        var seen = new HashSet<Danger>();
        var unseen = new List<string>();
        LeadAlong(300, step: Step, speed: speeds[^1], eachStep: () =>
        {
            var dangers = speeds.SelectMany(DangersAt).ToArray();
            if (dangers.Length > 0) picture.Take(Camera.Main!);
            foreach (var danger in dangers)
                if (Hiders(danger.Body) is not { Length: > Places * Places * 2 / 3 } hiders) seen.Add(danger);
                else if (danger.Z < Rider.Position.Z + danger.Speed * Ahead + Step && !seen.Contains(danger))
                    unseen.Add($"{danger.Body.Object.Name} in {PieceAt(danger.Z)}, {danger.Z - Rider.Position.Z:0} m ahead, behind {hiders.CountBy(static name => name).MaxBy(static hider => hider.Value).Key}");
        });
        Assert.True(seen.Count > 5);
        Assert.Empty(unseen);
    }

    readonly record struct Danger(float Speed, float Z, Collider Body);

    /// <summary>Dangers that are two seconds away, and those up to three steps farther: the post of a gate may hide them for a moment.</summary>
    Danger[] DangersAt(float speed)
    {
        const float aside = 40, deep = 3 * Step;
        float z = Rider.Position.Z + speed * Ahead;
        Physics.OverlapBox(new(Rider.Position.X, 2, z + deep / 2), new(aside, 4, deep / 2), found, Layers.Obstacle | Layers.Water);
        return [.. found.Where(body => body.Bounds.Min.Z >= z && body.Bounds.Min.Z < z + deep && Kills(body))
            .Select(body => new Danger(speed, body.Bounds.Min.Z, body))];
    }

    static bool Kills(Collider body) => body.Get<Fire>() is not null
        || body.Get<Obstacle>() is { isLevelEdge: false, isArch: false, smashed: false, justScenery: false } obstacle
            && obstacle.smashStrength >= Rider.steed!.smashStrength;

    /// <summary>The names of what hides the danger, one for each of its points that cannot be seen.</summary>
    string[] Hiders(Collider danger)
    {
        var (min, max) = (danger.Bounds.Min, danger.Bounds.Max);
        // A tree counts as seen when its crown is seen.
        float top = MathF.Max(max.Y, danger.Get<MeshRenderer>()?.Mesh?.Bounds.Max.Y ?? 0);
        bool isFlat = danger.Get<Obstacle>() is not { isFallEdge: false };
        var hiders = new List<string>();
        for (int place = 0; place < Places * Places; place++)
        {
            float across = (place % Places + 0.5f) / Places, up = (place / Places + 0.5f) / Places;
            var point = new Vector3(float.Lerp(min.X, max.X, across), isFlat ? 0.1f : float.Lerp(0, MathF.Min(top, Tallest), up), isFlat
                ? float.Lerp(min.Z, max.Z, up) : min.Z);
            if (picture.Hiding(point, danger.Object) is { } hider && !MeetsFirst(point)) hiders.Add(hider);
        }
        return [.. hiders];
    }

    /// <summary>The rider would hit something else first, and sees the danger once he has gone round that.</summary>
    static bool MeetsFirst(Vector3 point)
    {
        const float breast = 1, itself = 1;
        var lane = new Vector3(point.X, breast, Rider.Position.Z);
        return Stands(Rider.Position with { Y = breast }) || Stands(lane);

        bool Stands(Vector3 from)
        {
            var way = point with { Y = breast } - from;
            return Physics.Ray(from, Vector3.Normalize(way), way.Length() - itself, Layers.Obstacle) is not null;
        }
    }

    static string PieceAt(float z) => Track.currentBlocks.Find(block => block.finalZPositon > z).combinedInstance?.Name ?? "?";
}
