namespace Trovano;

/// <summary>Builds the meshes of animals and people from their files.</summary>
sealed partial class Sculptor
{
    readonly MeshBuilder clay;
    readonly Skeleton skeleton = new();
    readonly Dictionary<string, (Surface Surface, Binding Binding)> surfaces = new(StringComparer.OrdinalIgnoreCase);
    Matrix4x4 headPlace = Matrix4x4.Identity;
    Binding skin = _ => Joint.Root;

    Sculptor(bool far)
    {
        clay = new() { Far = far };
        for (var joint = Joint.Root; joint <= Joint.Seat; joint++) skeleton.Parents[(int)joint] = JointTree.ParentOf(joint);
    }

    public static Model Animal(string name, Species species, Parts? extra, bool far) =>
        Shape(species, extra, far).Finish(name, species.Afloat ? null : 0);

    /// <summary>Builds only the raw shape. That is enough to find mistakes in a file.</summary>
    public static Sculptor Shape(Species species, Parts? extra, bool far)
    {
        var sculptor = new Sculptor(far);
        sculptor.PlaceJoints(species);
        sculptor.AddBody(species);
        foreach (var leg in species.Legs) sculptor.AddLegs(leg, species.Body?.Bend ?? 0);
        if (species.Head is { } head) sculptor.AddHead(head);
        sculptor.AddParts(species);
        if (extra is not null) sculptor.AddParts(extra);
        return sculptor;
    }

    // Factors for the colours at the bottom and at the top of a body. It looks as if the sun had bleached the back, and the legs were dusty.
    static readonly Vector3 inShade = new(0.9f, 0.87f, 0.93f), inSun = new(1.06f, 1.04f, 0.99f);

    Model Finish(string name, float? floor)
    {
        Shade(floor);
        return new(clay.Build(name), skeleton);
    }

    void Shade(float? floor)
    {
        var bounds = Bounds.Empty;
        foreach (ref readonly var corner in clay.Corners) bounds = bounds.With(corner.Position);
        foreach (ref var corner in clay.Corners)
            if ((Pigment)corner.Slot is not (Pigment.Eye or Pigment.Glint or Pigment.White))
                corner.Shade *= Vector3.Lerp(inShade, inSun, (corner.Position.Y - bounds.Min.Y) / bounds.Size.Y);
        // Large animals get larger shadows on their own bodies.
        BakedLight.Bake(clay, reach: 0.8f + bounds.Size.Y * 0.2f, floor, clay.Far ? 20 : 40);
    }

    /// <summary>Remembers a surface by its name, because eyes and marks are placed on it later.</summary>
    void Remember(string name, Surface surface) => surfaces[name] = (surface, clay.Binding);

    (Surface Surface, Binding Binding) Known(string name, object askedBy) =>
        surfaces.TryGetValue(name, out var found) ? found : throw Content.Unknown("surface", name, surfaces.Keys, askedBy);

    void Place(Joint joint, Vector3 at) => skeleton.Pivots[(int)joint] = at;

    void PlaceJoints(Species species)
    {
        float bend = species.Body?.Bend ?? 0;
        // The height at which the back bends: a little below the middle of the body.
        var hip = species.Legs.Length > 0 ? species.Legs[0].Hip.Y : 1.2f;
        Place(Joint.Hips, new(0, hip, bend - 0.4f));
        Place(Joint.Chest, new(0, hip, bend));
        Place(Joint.Seat, species.Seat);
        var neck = species.Neck?.Root ?? species.Head?.At ?? new(0, hip, bend + 0.5f);
        var head = species.Head?.At ?? neck;
        Place(Joint.Neck, neck);
        Place(Joint.Neck2, species.Neck is { Path.Length: > 1 } path ? path.Path[path.Path.Length / 2].Middle : (neck + head) / 2);
        Place(Joint.Head, head);
        Place(Joint.Jaw, head);
    }
}
