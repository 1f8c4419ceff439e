namespace Trovano;

/// <summary>Adds the colliders of an animal: its body, its front while it is ridden, its feet, and the range in which it notices others.</summary>
static class AnimalVolumes
{
    const float FeelsOthersWithin = 9, BreastLength = 1.2f, SeesObstaclesWithin = 14;

    /// <summary>
    /// The share of its width that can run into other animals. With the whole width, half of all crashes were only grazes, and 20 percent
    /// were caused by animals beside the rider.
    /// </summary>
    const float HeartWidth = 0.34f;

    /// <summary>The collider at its sides is this much wider than the body, so that others make way before they touch.</summary>
    const float ElbowRoom = 0.5f;

    public static void AddTo(Animal animal, Species shape)
    {
        var size = shape.Run is { } run ? run.Read("size", SizeOf(shape)) : SizeOf(shape);
        animal.boxCollider = Box(animal.Object, new(0, size.Y / 2, 0), size);
        animal.boxCollider.Feels = Layers.Obstacle | Layers.SideObstacle;
        AddBreast(animal, size);
        AddFeet(animal, size);
        AddBrain(animal, shape);
        AddWhatItsKindNeeds(animal, shape, size);
    }

    /// <summary>The front of a ridden animal. Its whole width can run into obstacles, but only the middle into other animals.</summary>
    static void AddBreast(Animal animal, Vector3 size)
    {
        var breast = animal.Object.Add(new GameObject("frontCollider") { LocalPosition = new(0, 0, size.Z / 2) });
        animal.frontCollider = Box(breast, new(0, size.Y / 2, 0), size with { Z = BreastLength });
        animal.frontCollider.Feels = Layers.Obstacle | Layers.SideObstacle | Layers.Effects;
        breast.Add<AnimalFrontCollider>(front => front.parentAnimal = animal);
        // Only notices the bodies of others, and not the colliders with which they notice their neighbours.
        var heart = Box(breast, new(0, size.Y / 2, 0), new(size.X * HeartWidth, size.Y, BreastLength));
        (heart.OnlyFeels, heart.Feels) = (true, Layers.Animal);
        var flanks = breast.Add(new GameObject("flanks"));
        var sides = Box(flanks, new(0, size.Y / 2, -size.Z / 2), new(size.X + 2 * ElbowRoom, size.Y, size.Z + BreastLength));
        (sides.OnlyFeels, sides.Feels) = (true, Layers.Animal);
        flanks.Add<AnimalFlanks>(sides => sides.parentAnimal = animal);
    }

    static void AddFeet(Animal animal, Vector3 size)
    {
        var feet = animal.Object.Add(new GameObject("feet"));
        // Higher than the animal can sink. Otherwise it would leave the water by sinking into it.
        var soles = Box(feet, new(0, 0.75f, 0), size with { Y = 1.5f });
        (soles.OnlyFeels, soles.Feels) = (true, Layers.Water);
        feet.Add<AnimalWaterCollider>(water => water.parentAnimal = animal);
    }

    static void AddBrain(Animal animal, Species shape)
    {
        var brain = animal.Object.Add(new GameObject("brain"));
        brain.Add<Collider>(static c => (c.Shape, c.Radius, c.IsTrigger, c.OnlyFeels, c.Feels) = (Shape.Sphere, FeelsOthersWithin, true, true, Layers.Animal));
        animal.hurlstormAI = brain.Add<HurlstormAI>();
        shape.Run?.Part("herd")?.Fill(animal.hurlstormAI);
    }

    static void AddWhatItsKindNeeds(Animal animal, Species shape, Vector3 size)
    {
        if (animal is AnimalPredator predator) AddJaws(predator, shape, size);
        // It must only notice animals right below it. With animals ahead it would never take off.
        if (animal is AnimalGriffin griffin)
            griffin.diveCollider = Feeler<AnimalDiveCollider>(griffin.Object, "eyes", new(0, -3.5f, 1.5f),
                new(size.X, 8, 3), Layers.Animal, eyes => eyes.parentAnimal = griffin);
        if (animal is AnimalTreeEater eater)
            eater.eatCollider = Feeler<AnimalEatColliderTree>(eater.Object, "mouth", new(0, size.Y / 2, size.Z / 2 + 1.2f),
                new(size.X + 2, size.Y, 2.4f), Layers.Obstacle, mouth => mouth.parentAnimal = eater);
        if (animal is AnimalLeaper leaper)
            leaper.leapCollider = Feeler<AnimalLeapCollider>(leaper.Object, "leap",
                new(0, size.Y / 2, size.Z / 2 + SeesObstaclesWithin / 2), new(size.X, size.Y, SeesObstaclesWithin),
                Layers.Obstacle, leap => leap.parentAnimal = leaper);
        if (animal is AnimalStopper stopper && shape.Head is { } jaws)
            stopper.mouth = jaws.At + new Vector3(0, 0, jaws.Rings[^1].Ahead * jaws.Size / 2) - shape.Seat;
        if (animal is AnimalCrab crab) crab.AIAvoid = Mark(crab.Object, size);
        if (animal is AnimalDimetrodon dimetrodon) dimetrodon.landingCollider = dimetrodon.Object.Add(new GameObject("landing"));
    }

    /// <summary>Adds a collider in which the animal notices certain things. It is off until the animal needs it.</summary>
    static Collider Feeler<T>(GameObject on, string name, Vector3 middle, Vector3 size, Layers feels, Action<T> belongs) where T : Component, new()
    {
        var room = on.Add(new GameObject(name));
        var box = Box(room, middle, size);
        (box.Enabled, box.Feels) = (false, feels);
        room.Add(belongs);
        return box;
    }

    /// <summary>Adds the mouth of a predator. It reaches farther than the front, so that the animal bites before it crashes.</summary>
    static void AddJaws(AnimalPredator predator, Species shape, Vector3 size)
    {
        const float reach = 2.4f;
        var nose = shape.Head is { } head ? head.At + new Vector3(0, 0, head.Rings[^1].Ahead * head.Size) : new(0, size.Y / 2, size.Z / 2);
        // The place to which the prey is pulled: well behind the nose.
        predator.mouthPosition = predator.Object.Add(new GameObject("mouth") { LocalPosition = nose * 0.4f });
        predator.eatCollider = Box(predator.Object.Add(new GameObject("jaws")), new(0, size.Y / 2, nose.Z + reach / 2), new(size.X + 1, size.Y, reach));
        (predator.eatCollider.Enabled, predator.eatCollider.Feels) = (false, Layers.Animal);
        predator.eatCollider.Object.Add<AnimalEatCollider>(jaws => jaws.parentAnimal = predator);
        if (predator is Alligator alligator) alligator.AIAvoid = Mark(alligator.Object, size);
    }

    /// <summary>An obstacle that only the herd notices, so that it runs round an animal that lies in wait.</summary>
    static GameObject Mark(GameObject on, Vector3 size)
    {
        var mark = on.Add(new GameObject("AIAvoid") { Layer = Layers.RaycastObstacle });
        Box(mark, new(0, size.Y / 2, 0), size);
        return mark;
    }

    static Collider Box(GameObject on, Vector3 centre, Vector3 size)
    {
        var box = on.Add<Collider>();
        (box.Centre, box.Size, box.IsTrigger) = (centre, size, true);
        return box;
    }

    /// <summary>The size of the trunk. Horns, wings and tails don't count, or a buffalo could not be steered past anything.</summary>
    static Vector3 SizeOf(Species shape)
    {
        if (shape.Body?.Rings is not { Length: > 0 } rings) return new(1.6f, 2, 2.4f);
        return new(2 * rings.Max(r => r.HalfWidth), rings.Max(r => r.Top), rings[^1].Ahead - rings[0].Ahead);
    }
}
