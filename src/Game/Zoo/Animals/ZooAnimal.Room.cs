namespace Trovano;

// How much room an animal takes in its pen, and how it makes way for the others.
public partial class ZooAnimal
{
    // In metres: the length of an animal that lives alone, and of one in a full pen. Larger than life, because the camera is far away.
    const float LengthAlone = 8.8f, LengthInCrowd = 6, GiantsLonger = 1.35f;
    const int Crowd = 6;

    /// <summary>How much height and width count when an animal is scaled to its length: a neck or a wing takes less room than a body.</summary>
    const float HeightCounts = 0.8f, WidthCounts = 0.8f;

    const float SidestepMetresPerSecond = 3, BackOffMetresPerSecond = 14, FenceRoom = 0.6f, HomeRadius = 3.2f, HidesWithin = 7;

    /// <summary>Metres to the front fence, which would hide an animal that stands closer.</summary>
    internal const float FromFrontFence = 4;

    /// <summary>In metres. Seen from above, the animal takes the room of two circles of this radius: one behind the other, or one under each wing.</summary>
    public float Girth { get; private set; }

    bool isWide;

    /// <summary>The room that the animal takes, in metres from its feet.</summary>
    Bounds outline;

    public Stature Stature => Stature.Of(outline, Position, Object.Rotation);

    Vector3 Trunk => (boxCollider?.Size ?? default) * defaultScale;

    public void FitInto(ZooEnclosureSection pen)
    {
        if (animal?.skinnedMeshRenderer?.Mesh is not { Bounds: { Size: var size } body }) return;
        int herd = pen is ZooBreedingEnclosure ? pen.GetMaxInitialAnimalCount() : ZooManager.Instance.GetGenusUnlockedVariantsMeta(pen.genus)?.Length ?? 1;
        float length = float.Lerp(LengthAlone, LengthInCrowd, Math.Clamp((herd - 1f) / (Crowd - 1), 0, 1));
        // Guests of honour have a big pen too, but there are many of them.
        if (pen.isBig && !pen.genus.IsGroup) length *= GiantsLonger;
        float scale = length / MathF.Max(size.Z, MathF.Max(size.Y * HeightCounts, size.X * WidthCounts));
        defaultScale = new(scale);
        Girth = length / 4;
        isWide = size.X > size.Z;
        ends = default;
        outline = body.Through(Matrix4x4.CreateScale(scale));
        AddSnore(scale);
        if (animal.blobShadow is { } shadow) (shadow.Size, shadow.GroundHeight) = (new(length * 0.55f, length * 0.85f), Position.Y);
    }

    /// <summary>
    /// The middles of both circles. They are kept until the animal moves or turns: in a full pen the others and their babies ask for them
    /// thousands of times in a frame.
    /// </summary>
    (Vector3 Place, Quaternion Turn, Vector3 First, Vector3 Second) ends;

    Vector3 End(int side)
    {
        var (place, turn) = (Position, Object.LocalRotation);
        if (ends.Place != place || ends.Turn != turn)
        {
            var way = (isWide ? Object.Right * 1.2f : Object.Forward * 0.8f) * Girth;
            ends = (place, turn, place + way, place - way);
        }
        return side > 0 ? ends.First : ends.Second;
    }

    /// <summary>
    /// Pushes the animal away from its neighbours and the home. Its rays only look ahead, so they don't help when it
    /// turns on the spot or is walked into.
    /// </summary>
    void MakeRoom()
    {
        if (parentEnclosure is not { Alive: true } pen) return;
        var away = Vector3.Zero;
        for (int side = -1; side <= 1; side += 2)
        {
            var end = End(side);
            foreach (var neighbour in pen.animalList)
                if (neighbour.zooAnimal is { } other && other != this)
                    away += OutOf(end, other.End(1), other.Girth) + OutOf(end, other.End(-1), other.Girth);
            if (pen.shelterUpgrades is { } home) away += OutOf(end, home.Position, HomeRadius);
            away += OutOfTheView(end, pen);
        }
        Step(away / 4, SidestepMetresPerSecond);
        Step(BackInside(pen), BackOffMetresPerSecond);
    }

    /// <summary>An animal that is still coming out of its house may walk through the others, but not in front of the selected one.</summary>
    void ComeOutAside()
    {
        if (parentEnclosure is { Alive: true } pen) Step(OutOfTheView(End(1), pen) + OutOfTheView(End(-1), pen), SidestepMetresPerSecond);
    }

    static Vector3 ToCamera => -Vector3.Normalize(ZooView.WayOverPanel with { Y = 0 });

    /// <summary>The animal or baby of this pen that the player has selected. Null if it is this one.</summary>
    (Vector3 Position, float Girth)? StarOf(ZooEnclosureSection pen) => ZooAirshipManager.Instance.GetAirship() switch
    {
        { selectedAdultAnimal: { Alive: true } grown } when grown != this && grown.parentEnclosure == pen => (grown.Position, grown.Girth),
        { selectedBabyAnimal: { Alive: true } baby } when baby.parentEnclosure == pen => (baby.Position, baby.Stature.Length / 2),
        _ => null,
    };

    /// <summary>The way that takes an animal out of the view: nobody may stand in front of the animal that the player has selected.</summary>
    Vector3 OutOfTheView(Vector3 end, ZooEnclosureSection pen)
    {
        if (StarOf(pen) is not { } star) return default;
        Vector3 toCamera = ToCamera, aside = new(toCamera.Z, 0, -toCamera.X);
        if (Vector3.Dot(end - star.Position, toCamera) is <= 0 or > HidesWithin) return default;
        // Both ends are pushed to the same side, or an animal that stands across the view would never leave. One that walks through it walks on.
        var place = currentState == ZooState.Walking ? Position + Object.Forward * speed : Position;
        if (Vector3.Dot(place - star.Position, aside) < 0) aside = -aside;
        return aside * MathF.Max(0, Girth + star.Girth - Vector3.Dot(end - star.Position, aside));
    }

    /// <summary>Moves a newcomer to the front of the pen, because in a full pen the others have no room to step aside.</summary>
    public void ComeForward()
    {
        if (parentEnclosure is not { Alive: true } pen) return;
        var front = (pen.centerPosition + ToCamera * (ZooEnclosureSection.Half - FromFrontFence)) with { Y = Position.Y };
        if (currentState == ZooState.Spawning) spawnTargetPosition = pen.Object.ToLocal(front);
        else Position = front;
    }

    /// <summary>How far somebody at this place has to move to stand clear of the animal.</summary>
    public Vector3 WayOut(Vector3 place, float radius) => OutOf(place, End(1), radius) + OutOf(place, End(-1), radius);

    void Step(Vector3 way, float metresPerSecond)
    {
        float length = way.Length();
        if (length > 0) Position += way / length * MathF.Min(length, metresPerSecond * Time.Step);
    }

    Vector3 OutOf(Vector3 end, Vector3 centre, float radius)
    {
        var way = (end - centre) with { Y = 0 };
        float distance = way.Length(), overlap = Girth + radius - distance;
        return overlap > 0 && distance > 0 ? way / distance * overlap : default;
    }

    /// <summary>The way that brings the whole animal back inside the fence. Its outline counts as an ellipse.</summary>
    Vector3 BackInside(ZooEnclosureSection pen)
    {
        Vector3 along = Object.Forward * outline.Size.Z / 2, across = Object.Right * outline.Size.X / 2;
        var reach = Vector3.SquareRoot(along * along + across * across);
        var room = new Vector3(pen.centerPosition.X - pen.Position.X - FenceRoom, float.MaxValue, ZooEnclosureSection.Half - FenceRoom) - reach;
        var middle = Position + Object.Forward * outline.Centre.Z;
        return Vector3.Clamp(middle, pen.centerPosition - room, pen.centerPosition + room) - middle;
    }
}
