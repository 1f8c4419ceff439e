namespace Trovano;

/// <summary>
/// Everything that is attached to a body. Of a pair only the right one is described. Parts on the head are measured from the middle of the
/// head and in its direction, all others from the ground below the animal.
/// </summary>
public record Parts
{
    public TubePart[] Tubes = [];
    public LockPart[] Locks = [];
    public RuffPart[] Ruffs = [];
    public BladePart[] Blades = [];
    public GemPart[] Gems = [];
    public BoxPart[] Boxes = [];
    public BrimPart[] Brims = [];
    public ShellPart[] Shells = [];
    public TeethPart[] Teeth = [];
    public SpikePart[] Spikes = [];
    public EarPart[] Ears = [];
    public EyePart[] Eyes = [];
    public StripeMarks[] Stripes = [];
    public SpotMarks[] Spots = [];
    public PatchMark[] Patches = [];

    /// <summary>Whether there are any parts or marks.</summary>
    internal bool HasParts =>
        Tubes.Length + Locks.Length + Ruffs.Length + Blades.Length + Gems.Length + Boxes.Length
        + Brims.Length + Shells.Length + Teeth.Length + Spikes.Length + Ears.Length + Eyes.Length
        + Stripes.Length + Spots.Length + Patches.Length > 0;

    /// <summary>These parts and those of another list.</summary>
    internal Parts With(Parts more) => new()
    {
        Tubes = [.. Tubes, .. more.Tubes], Locks = [.. Locks, .. more.Locks], Ruffs = [.. Ruffs, .. more.Ruffs], Blades = [.. Blades, .. more.Blades],
        Gems = [.. Gems, .. more.Gems], Boxes = [.. Boxes, .. more.Boxes], Brims = [.. Brims, .. more.Brims], Shells = [.. Shells, .. more.Shells],
        Teeth = [.. Teeth, .. more.Teeth], Spikes = [.. Spikes, .. more.Spikes], Ears = [.. Ears, .. more.Ears], Eyes = [.. Eyes, .. more.Eyes],
        Stripes = [.. Stripes, .. more.Stripes], Spots = [.. Spots, .. more.Spots], Patches = [.. Patches, .. more.Patches],
    };
}

public abstract record Part
{
    public bool Pair, OnHead;

    /// <summary>The joint that moves the part. Without one it moves with the head, or with the skin below it.</summary>
    public Joint? Joint;

    /// <summary>Where the part begins, if it can be a limb with its own joint.</summary>
    internal virtual Vector3? Root => null;
}

/// <summary>A surface over a row of rings: horns, tails, trunks, wings, arms.</summary>
public sealed record TubePart : Part
{
    [Filled(2)] public required PathRing[] Path;
    public Coats Colour;

    /// <summary>The joints that bend it, from its root to its tip, if it has more than one.</summary>
    public Joint[] Joints = [];

    /// <summary>Makes a smooth curve through the rings, with twice as many triangles. For tentacles, curled horns and eels.</summary>
    public bool Curved;

    /// <summary>A name by which marks and eyes can refer to this surface.</summary>
    public string Name = "";

    /// <summary>The direction that counts as the back of the rings.</summary>
    public Vector3 Up = Vector3.UnitY;
    [Between(0, 50)] public float Cut = 0.5f, StartRound = 0.3f, EndRound = 0.5f;

    internal override Vector3? Root => Path[0].Middle;
}

/// <summary>One lock, or a row of them from the first to the last.</summary>
public sealed record LockPart : Part
{
    public required Lock Lock;
    public Lock? Last;
    [Between(1, 200)] public int Count = 1;

    /// <summary>By how much the middle of the row is moved.</summary>
    public Vector3 Bow;

    /// <summary>The colours of the locks, in turn.</summary>
    [Filled] public Pigment[] Colours = [Pigment.Main];
    public Vector3 Up = Vector3.UnitY;
    [Between(0, 50)] public float Flat = 0.55f, TipWidth = 0.3f;

    internal override Vector3? Root => Lock.Root;
}

/// <summary>
/// Locks round a centre, such as a mane, a ruff or a collar, which faces ahead. Or locks that hang from a flat ring, such as fringes and
/// skirts.
/// </summary>
public sealed record RuffPart : Part
{
    public required Vector3 Middle;
    [Between(1, 200)] public int Count = 8;
    [Between(0, 50)] public float Radius, Length, HalfWidth;

    /// <summary>How far the tips are behind the roots, or below them if the locks hang.</summary>
    [Signed] public float Back;

    /// <summary>Where the row begins and how far it goes, both as shares of a whole turn. 0 is the top.</summary>
    [Between(-1, 1)] public float From, Arc = 1;
    public bool Hanging;

    /// <summary>How deep the ring is, compared with its width.</summary>
    [Between(0, 50)] public float Oval = 1;
    [Between(0, 50)] public float Flat = 0.8f, TipWidth = 0.3f;
    [Filled] public Pigment[] Colours = [Pigment.Main];
}

/// <summary>A flat shape that is thicker in the middle: fins, frills, crests. It is drawn flat, and then turned by pitch, yaw and roll.</summary>
public sealed record BladePart : Part
{
    public required Outline Outline;
    public Vector3 At, Turn;
    [Between(0, 50)] public float Thickness = 0.06f, Edge = 0.25f;
    public Pigment Colour;
    public Pigment? Behind;

    internal override Vector3? Root => At;
}

public sealed record GemPart : Part
{
    public Vector3 At;
    [Between(0, 50)] public required Vector3 Size;
    public Pigment Colour;
    [Between(2, 32)] public int Around = 7, Rows = 4;

    internal override Vector3? Root => At;
}

public sealed record BoxPart : Part
{
    public Vector3 At, Turn;
    [Between(0, 50)] public required Vector3 Size;
    public Pigment Colour;
    [Between(0, 50)] public float Cut = 0.04f;
}

/// <summary>The brim of a hat: a flat ring whose sides bend up and whose front and back bend down.</summary>
public sealed record BrimPart : Part
{
    public Vector3 At, Turn;
    [Between(0, 50)] public required float Radius;
    [Signed] public float Curl = 0.16f, Droop = 0.05f;
    public float Thickness = 0.09f;

    /// <summary>How long it is, compared with its width.</summary>
    [Between(0, 50)] public float Oval = 1.12f;
    public Pigment Colour;
}

/// <summary>The shell of a turtle: a dome of raised plates, ten round the edge, five above them and one on top, with a rim.</summary>
public sealed record ShellPart : Part
{
    /// <summary>The middle of its base.</summary>
    public required Vector3 Middle;

    /// <summary>Half its width, its height, and half its length.</summary>
    [Between(0, 50)] public required Vector3 Size;
    [Filled] public Pigment[] Plates = [Pigment.Accent, Pigment.Tip];
    public Pigment Seam = Pigment.Mark, Rim = Pigment.Horn;
}

/// <summary>A row of teeth along a line on a surface, on both sides.</summary>
public sealed record TeethPart
{
    public string On = "body";
    public required Vector2 From, To;
    [Between(1, 200)] public int Count = 5;
    [Between(0, 50)] public float Size = 0.08f;
    public Pigment Colour = Pigment.White;
}

/// <summary>Spikes spread over a surface, but none where the rider sits.</summary>
public sealed record SpikePart
{
    public string On = "body";
    [Between(1, 200)] public int Count = 24;
    [Between(0, 50)] public float Size = 0.1f, Length = 0.3f;
    public Pigment Colour = Pigment.Dark;
}
