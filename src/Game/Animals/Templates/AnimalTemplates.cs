namespace Trovano;

/// <summary>
/// Builds the templates of all animals in runs and pens. The look comes from shape and skin, the behaviour from the class and the numbers
/// in the "run" part of the species' file.
/// </summary>
static class AnimalTemplates
{
    /// <summary>From this weight on the animal's steps shake the ground.</summary>
    const int Heavy = 9;

    /// <summary>In a second. Legs move by the distance that the animal runs, but wings by the clock.</summary>
    const float WingBeats = 1.5f;

    [Template("Worlds/{area}/Animals/{id}")]
    [Template("StandaloneAnimals/{genus}/{id}")]
    static GameObject? Build(string place, string id)
    {
        if (SpeciesOf(id) is not { } species) return null;
        var shape = AnimalLook.Shape(species);
        var root = new GameObject(id) { Layer = Layers.Animal };
        root.Add<Body>();
        var boss = BossBook.Find(id);
        var look = root.Add(AnimalLook.Build(species, boss is null ? id : id == boss.Skin ? boss.Prize : boss.Visitor!));
        PetAge.Shape(look, shape, id);
        var animal = (Animal)root.Add(ClassOf(shape.Run));
        (animal.model, animal.playerJoint) = (look, look.Find("playerJoint"));
        animal.playerJoint!.LocalPosition = shape.Seat + new Vector3(0, shape.Hover, 0);
        (animal.anim, animal.skinnedMeshRenderer) = (look.Get<Animator>(), look.Get<MeshRenderer>());
        animal.SeatMoves(false);
        animal.animSpeedModifier = animal.hurlstormAnimSpeedModifier = animal.IsFlyer() ? WingBeats : AnimalMoves.CyclesPerMetre(species);
        animal.ridingOverrideController = RiderMoves.On(species);
        animal.blobShadow = root.Add<Disc>();
        animal.zooAnimal = shape.Afloat && shape.Home.World == Area.ocean ? root.Add<ZooAnimalOcean>() : root.Add<ZooAnimal>();
        (animal.zooAnimal.Enabled, animal.zooAnimal.zooAnimModifier) = (false, AnimalMoves.CyclesPerMetre(species, walking: true));
        AnimalVolumes.AddTo(animal, shape);
        AnimalGear.AddTo(animal, shape.Seat.Y);
        if (animal is AnimalThrower thrower) thrower.slapPos = animal.playerJoint;
        FillIn(animal, shape.Run);
        if (boss is not null) MakeABoss(animal, boss);
        if (shape.Hover > 0) animal.traces = [Trace(animal, "Wake", shape.Hover)];
        else if (!shape.Afloat) GiveFeet(animal);
        return root;
    }

    static void MakeABoss(Animal animal, Boss boss)
    {
        animal.Object.LocalScale = new(boss.Size);
        // A large animal has long legs and needs fewer steps.
        animal.animSpeedModifier /= boss.Size;
        animal.hurlstormAnimSpeedModifier /= boss.Size;
        // A rider who smashed the boss would have lost it, so it is only pushed aside.
        animal.immuneToSmashing = true;
        FillIn(animal, boss.Run);
        boss.Run?.Part("herd")?.Fill(animal.hurlstormAI!);
        animal.Object.Add<BossCall>(call => (call.boss, call.waits) = (animal, boss.Waits));
    }

    static void GiveFeet(Animal animal)
    {
        (animal.stepEffect, animal.splashEffect) = (EffectTemplates.Of(animal.weight >= Heavy ? "StepHeavy" : "Step"), EffectTemplates.Of("StepWater"));
        animal.traces = [Trace(animal, "RunDust"), Trace(animal, "HoofPrints")];
    }

    static Particles Trace(Animal animal, string style, float height = 0) =>
        animal.Object.Add(new GameObject(style) { LocalPosition = new(0, height, 0) })
            .Add<Particles>(p => (p.Style, p.PlaysWhenShown) = (ParticleStyle.Of(style), false));

    static void FillIn(Animal animal, ContentPart? run) => run?.Fill(animal, "class", "size", "herd");

    /// <summary>The longest name that fits is the right one: "dragonfly2" is no dragon.</summary>
    public static string? SpeciesOf(string id) => NamedSkins.Find(id)?.Body ??
        AnimalLook.All.Where(species => id.StartsWith(species, StringComparison.OrdinalIgnoreCase)).MaxBy(species => species.Length);

    static readonly Func<string, Type?> kinds = Memo.Of(static (string name) => Kinds.FirstOrDefault(kind => kind.Name == name));

    static Type[] Kinds => Subclasses.Of<Animal>();

    /// <summary>The class of the species' animals in a run. Null for a group.</summary>
    public static Type? KindOf(GenusName genus) => SpeciesFiles.Of(genus) is { } species ? ClassOf(species.Run) : null;

    public static Type ClassOf(ContentPart? run)
    {
        if (run?.Read<string?>("class", null) is not { } name) return typeof(Animal);
        return kinds(name) ?? throw run.Wrong("class", $"no animal behaves like \"{name}\"{Nearest.Question(name, Kinds.Select(static kind => kind.Name))}");
    }

    /// <summary>Checks that every number in a file belongs to a field of its class.</summary>
    [ContentCheck("Animals/*.json")]
    static void Check(string path)
    {
        var shape = Content.Read<Species>(path);
        FillIn((Animal)Activator.CreateInstance(ClassOf(shape.Run))!, shape.Run);
        shape.Run?.Read("size", Vector3.One);
        shape.Run?.Part("herd")?.Fill(new HurlstormAI());
    }
}
