namespace Trovano;

/// <summary>A species: where it lives, what it looks like and how it moves. Each is a file in content/Animals, named after the species.</summary>
public sealed record Species : Parts
{
    [Own] public required Home Home;

    /// <summary>What its pen looks like, from content/Places/Airship/Habitats.json.</summary>
    public string Habitat = "pasture";
    public AnimalVoice Voice = AnimalVoice.Parse("BarkHorse");

    public required Gait Gait;

    /// <summary>How wide its movements are.</summary>
    [Between(0.2, 2)] public float Energy = 1;

    /// <summary>The trick that it shows in the zoo.</summary>
    public Trick Trick;

    /// <summary>The pose of its special ability.</summary>
    public Stance Stance;

    /// <summary>Where the rider sits, and how.</summary>
    public required Vector3 Seat;
    public Sitting Sitting;

    public BodyShape? Body;
    public NeckShape? Neck;
    public HeadShape? Head;
    public LegShape[] Legs = [];
    public required SkinColours Colours;
    public BabyShape Baby = new();

    /// <summary>What a young animal with the natural skin can do on a ride, if the species has an ability of its own for that.</summary>
    public UpgradeValueModifier? Companion;

    /// <summary>
    /// By how many degrees its portrait is turned farther to the side, and taken from higher up, than those of others. Without this a ray would be a
    /// line.
    /// </summary>
    public Vector2 Portrait;

    /// <summary>True for flying and swimming animals: the ground makes no shadow on their bodies.</summary>
    public bool Afloat;

    /// <summary>For swimming animals: how many metres above the sea floor they swim in a run.</summary>
    [Between(0, 3)] public float Hover;

    /// <summary>How many metres farther back a rider could sit, until the back falls off to the tail.</summary>
    internal float BackBehindTheSeat
    {
        get
        {
            const float farthest = 0.7f, step = 0.05f, fallsOff = 0.1f;
            if (Body is not { } body) return 0;
            float back = 0;
            while (back < farthest && body.TopAt(Seat.Z - back - step) > body.TopAt(Seat.Z) - fallsOff) back += step;
            return back;
        }
    }

    // How the species behaves. The names in these parts are those of fields, whose comments explain them: "run" fills its animal in a run, "zoo" its
    // AnimalMeta, and "collect" the AnimalVariantMeta of its natural skin.
    public ContentPart? Run, Zoo, Collect;

    /// <summary>By language. Missing texts are shown in English, and without an English name the species is called like its file.</summary>
    public Dictionary<string, SpeciesTexts> Texts = [];
}

public sealed record BodyShape
{
    [Filled(2)] public required BodyRing[] Rings;
    public Coats Colour;
    [Between(0, 50)] public float Cut = 0.5f;

    /// <summary>Where the back bends, between hips and chest: how far ahead of the middle.</summary>
    [Signed] public float Bend;

    /// <summary>For swimming animals: everything behind this place moves with the tail.</summary>
    [Signed] public float? TailFrom;
    [Between(0, 50)] public float RumpRound = 0.8f, ChestRound = 0.6f;

    /// <summary>The height of the back at a place ahead of the middle.</summary>
    internal float TopAt(float ahead)
    {
        int next = Math.Clamp(Array.FindIndex(Rings, ring => ring.Ahead > ahead), 1, Rings.Length - 1);
        var (behind, before) = (Rings[next - 1], Rings[next]);
        return Helper2D.Map(ahead, behind.Ahead, before.Ahead, behind.Top, before.Top);
    }
}

public sealed record NeckShape
{
    /// <summary>Where the neck begins.</summary>
    public required Vector3 Root;

    /// <summary>The rings up to the head. The neck is part of the body's surface, unless it is slim, like a bird's.</summary>
    [Filled] public required PathRing[] Path;
    public bool Slim;
    public Coats Colour;

    /// <summary>False for a head that sits right on the shoulders. It has only one ring.</summary>
    internal bool IsLong => Path.Length > 1;

    internal float Length => Vector3.Distance(Root, Path[^1].Middle);
}

public sealed record HeadShape
{
    public required Vector3 At;
    [Between(0, 50)] public float Size = 1.25f;

    /// <summary>By how many degrees the head looks down.</summary>
    [Signed] public float Pitch;
    [Filled(2)] public required BodyRing[] Rings;
    public Coats Colour;
    [Between(0, 50)] public float Cut = 0.45f;
    [Between(0, 50)] public float BackRound = 0.7f, NoseRound = 0.8f;
}

public enum LegPair : byte { Hind, Mid, Fore }

public enum Foot : byte { None, Hoof, Paw, Pad, Claw, Tip }

/// <summary>A pair of legs. Only the right one is described.</summary>
public sealed record LegShape
{
    public required LegPair Leg;
    public required Vector3 Hip;
    [Between(0, 50)] public float Thigh = 0.35f, Knee = 0.2f, Ankle = 0.18f;

    /// <summary>As a share of the hip's height.</summary>
    [Between(0, 3)] public float KneeHeight = 0.5f;
    [Signed] public float KneeAhead, FootAhead, Outward;

    /// <summary>
    /// How deep the top of the leg is inside the body, and how far it reaches up there. A leg that began at the skin would look like
    /// trousers.
    /// </summary>
    public float Inside = 0.72f, Buried = 0.48f;
    public Foot Foot = Foot.Hoof;

    /// <summary>The colour of the three toes or claws. Null if they can't be seen.</summary>
    public Pigment? Toes;
    public Pigment Upper, Lower;
    public float[] Bands = [];
    public float BandWidth = 0.035f;
}
