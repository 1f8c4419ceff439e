namespace Trovano;

/// <summary>
/// All that sits on a body. A pair is told for its right half. What is on the head is measured from there, ahead being the way
/// it looks; everything else from the ground under the animal.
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

    /// <summary>Whether there is anything to build; marks count too.</summary>
    internal bool HasParts =>
        Tubes.Length + Locks.Length + Ruffs.Length + Blades.Length + Gems.Length + Boxes.Length + Brims.Length + Shells.Length + Teeth.Length + Spikes.Length + Ears.Length + Eyes.Length
        + Stripes.Length + Spots.Length + Patches.Length > 0;

    /// <summary>These and what the others add.</summary>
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

    /// <summary>The joint that moves it; without one it is part of the head or moves with the skin under it.</summary>
    public Joint? Joint;

    /// <summary>Where it grows from, if it can be a limb of its own.</summary>
    internal virtual Vector3? Root => null;
}

/// <summary>A skin over a row of rings: horns, tails, trunks, wings, arms.</summary>
public sealed record TubePart : Part
{
    [Filled(2)] public required PathRing[] Path;
    public Coats Colour;

    /// <summary>Joints that share it from its root to its tip, instead of one.</summary>
    public Joint[] Joints = [];

    /// <summary>Bends in curves from ring to ring, for twice the triangles: tentacles, curled horns, eels.</summary>
    public bool Curved;

    /// <summary>For marks that are put on it.</summary>
    public string Name = "";

    /// <summary>The side of the rings that counts as their back.</summary>
    public Vector3 Up = Vector3.UnitY;
    [Between(0, 50)] public float Cut = 0.5f, StartRound = 0.3f, EndRound = 0.5f;

    internal override Vector3? Root => Path[0].Middle;
}

/// <summary>One lock, or a row of them up to the last.</summary>
public sealed record LockPart : Part
{
    public required Lock Lock;
    public Lock? Last;
    [Between(1, 200)] public int Count = 1;

    /// <summary>Lifts the middle of the row.</summary>
    public Vector3 Bow;

    /// <summary>They take turns.</summary>
    [Filled] public Pigment[] Colours = [Pigment.Main];
    public Vector3 Up = Vector3.UnitY;
    [Between(0, 50)] public float Flat = 0.55f, TipWidth = 0.3f;

    internal override Vector3? Root => Lock.Root;
}

/// <summary>Locks round a middle that faces ahead: manes, ruffs, collars. Or hanging from a ring that lies flat: fringes, skirts.</summary>
public sealed record RuffPart : Part
{
    public required Vector3 Middle;
    [Between(1, 200)] public int Count = 8;
    [Between(0, 50)] public float Radius, Length, HalfWidth;

    /// <summary>How far the tips lie behind the roots, or below them.</summary>
    [Signed] public float Back;

    /// <summary>Of a whole turn: where it begins, 0 being up, and how much of it there is.</summary>
    [Between(-1, 1)] public float From, Arc = 1;
    public bool Hanging;

    /// <summary>How deep the ring is for its width.</summary>
    [Between(0, 50)] public float Oval = 1;
    [Between(0, 50)] public float Flat = 0.8f, TipWidth = 0.3f;
    [Filled] public Pigment[] Colours = [Pigment.Main];
}

/// <summary>A flat shape, thicker in the middle, drawn in its own plane, then turned by pitch, yaw and roll: fins, frills, crests.</summary>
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

/// <summary>The brim of a hat: a flat ring whose sides curl up and whose front and back droop.</summary>
public sealed record BrimPart : Part
{
    public Vector3 At, Turn;
    [Between(0, 50)] public required float Radius;
    [Signed] public float Curl = 0.16f, Droop = 0.05f;
    public float Thickness = 0.09f;

    /// <summary>How long it is for its width.</summary>
    [Between(0, 50)] public float Oval = 1.12f;
    public Pigment Colour;
}

/// <summary>A dome of raised plates, ten round the edge, five above them and one on top, with a rim.</summary>
public sealed record ShellPart : Part
{
    /// <summary>On the ground of the dome.</summary>
    public required Vector3 Middle;

    /// <summary>Half its width, its height, half its length.</summary>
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

/// <summary>Spikes strewn over a surface, none where the rider sits.</summary>
public sealed record SpikePart
{
    public string On = "body";
    [Between(1, 200)] public int Count = 24;
    [Between(0, 50)] public float Size = 0.1f, Length = 0.3f;
    public Pigment Colour = Pigment.Dark;
}
