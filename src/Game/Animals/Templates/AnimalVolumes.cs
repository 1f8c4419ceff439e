namespace Trovano;

/// <summary>What an animal touches the world with: its body, its breast when it is ridden, its feet, and how far it feels others.</summary>
static class AnimalVolumes
{
    const float FeelsOthersWithin = 9, BreastLength = 1.2f;

    public static void AddTo(Animal animal, Species shape)
    {
        var size = shape.Run is { } run ? run.Read("size", SizeOf(shape)) : SizeOf(shape);
        animal.boxCollider = Box(animal.Object, new(0, size.Y / 2, 0), size);

        var breast = animal.Object.Add(new GameObject("frontCollider"));
        animal.frontCollider = Box(breast, new(0, size.Y / 2, size.Z / 2), size with { Z = BreastLength });
        breast.Add<AnimalFrontCollider>(front => front.parentAnimal = animal);

        var feet = animal.Object.Add(new GameObject("feet"));
        Box(feet, new(0, 0.25f, 0), size with { Y = 0.5f });
        feet.Add<AnimalWaterCollider>(water => water.parentAnimal = animal);

        var brain = animal.Object.Add(new GameObject("brain"));
        brain.Add<Collider>(static c => (c.Shape, c.Radius, c.IsTrigger) = (Shape.Sphere, FeelsOthersWithin, true));
        animal.hurlstormAI = brain.Add<HurlstormAI>();
        shape.Run?.Part("herd")?.Fill(animal.hurlstormAI);
    }

    static Collider Box(GameObject on, Vector3 centre, Vector3 size)
    {
        var box = on.Add<Collider>();
        (box.Centre, box.Size, box.IsTrigger) = (centre, size, true);
        return box;
    }

    /// <summary>Its trunk; horns, wings and tails may touch what they like, or nobody could steer a buffalo.</summary>
    static Vector3 SizeOf(Species shape)
    {
        if (shape.Body?.Rings is not { Length: > 0 } rings) return new(1.6f, 2, 2.4f);
        return new(2 * rings.Max(r => r.HalfWidth), rings.Max(r => r.Top), rings[^1].Ahead - rings[0].Ahead);
    }
}
