namespace Trovano;

/// <summary>Where an animal lives, how it is shaped, painted and moves. Each is a file in content/Animals, named as its species.</summary>
public sealed record Species : Parts
{
    [Own] public required Home Home;

    /// <summary>The look of its pen, from content/Places/Airship/Habitats.json.</summary>
    public string Habitat = "pasture";
    public AnimalVoice Voice = AnimalVoice.Parse("BarkHorse");

    public required Gait Gait;

    /// <summary>How wide its movements are.</summary>
    [Between(0.2, 2)] public float Energy = 1;

    /// <summary>What it shows off with in the zoo.</summary>
    public Trick Trick;

    /// <summary>What its second layer of movement does.</summary>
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

    /// <summary>What its natural baby can while it rides along, if that has something to do with its kind.</summary>
    public UpgradeValueModifier? Companion;

    /// <summary>Flyers and swimmers: the ground throws no shade on them.</summary>
    public bool Afloat;

    /// <summary>Swimmers: how far above the sea floor they keep in a run.</summary>
    [Between(0, 3)] public float Hover;

    // How it behaves. These parts fill the fields of the same names, so that each says what it is for where it is used:
    // "run" those of its animal in a run, "zoo" those of its AnimalMeta, "collect" those of its natural AnimalVariantMeta.
    public ContentPart? Run, Zoo, Collect;

    /// <summary>By language; what is missing shows in English, and without English it is called as its file.</summary>
    public Dictionary<string, SpeciesTexts> Texts = [];
}

public sealed record BodyShape
{
    [Filled(2)] public required BodyRing[] Rings;
    public Coats Colour;
    [Between(0, 50)] public float Cut = 0.5f;

    /// <summary>How far ahead the back bends between hips and chest.</summary>
    [Signed] public float Bend;

    /// <summary>Swimmers: behind this the body belongs to the tail.</summary>
    [Signed] public float? TailFrom;
    [Between(0, 50)] public float RumpRound = 0.8f, ChestRound = 0.6f;
}

public sealed record NeckShape
{
    /// <summary>Where the chest ends.</summary>
    public required Vector3 Root;

    /// <summary>Up to the head. One skin with the body, unless it is slim like a bird's.</summary>
    [Filled] public required PathRing[] Path;
    public bool Slim;
    public Coats Colour;

    /// <summary>A head that sits right on the shoulders needs only one ring.</summary>
    internal bool IsLong => Path.Length > 1;

    internal float Length => Vector3.Distance(Root, Path[^1].Middle);
}

public sealed record HeadShape
{
    public required Vector3 At;
    [Between(0, 50)] public float Size = 1.25f;

    /// <summary>How far it looks down, in degrees.</summary>
    [Signed] public float Pitch;
    [Filled(2)] public required BodyRing[] Rings;
    public Coats Colour;
    [Between(0, 50)] public float Cut = 0.45f;
    [Between(0, 50)] public float BackRound = 0.7f, NoseRound = 0.8f;
}

public enum LegPair : byte { Hind, Mid, Fore }

public enum Foot : byte { None, Hoof, Paw, Pad, Claw, Tip }

/// <summary>A pair of legs, told for the right one.</summary>
public sealed record LegShape
{
    public required LegPair Leg;
    public required Vector3 Hip;
    [Between(0, 50)] public float Thigh = 0.35f, Knee = 0.2f, Ankle = 0.18f;

    /// <summary>As a share of the hip's height.</summary>
    [Between(0, 3)] public float KneeHeight = 0.5f;
    [Signed] public float KneeAhead, FootAhead, Outward;

    /// <summary>How deep the top of the leg lies in the body, and how far it reaches up there: a leg that begins at the skin looks like trousers.</summary>
    public float Inside = 0.72f, Buried = 0.48f;
    public Foot Foot = Foot.Hoof;

    /// <summary>The colour of the three toes or claws of a paw, if they show.</summary>
    public Pigment? Toes;
    public Pigment Upper, Lower;
    public float[] Bands = [];
    public float BandWidth = 0.035f;
}
