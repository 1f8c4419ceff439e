namespace Trovano;

/// <summary>The models that a festival's screens show.</summary>
static class FestivalModels
{
    /// <summary>The festival's animal, and before its feet something from the track, on the side away from the text.</summary>
    public static GameObject Star(AnimalVariantMeta star, SpecialEventBase owner) => Star(star, FindOf(owner));

    public static GameObject Star(AnimalVariantMeta star, string? find)
    {
        const float aside = 0.45f, ahead = 0.8f, largest = 0.8f, beside = 0.42f;
        var animal = AnimalLook.Build(star.genusName.Name, star.id);
        if (find is null) return animal;
        var thing = Thing(find);
        var room = animal.Get<MeshRenderer>()!.Mesh!.Bounds;
        // A fir in its full size would reach out of the picture.
        float size = thing.GetInChildren<MeshRenderer>(hidden: true)?.Mesh is { } mesh
            ? MathF.Min(largest, beside * room.Size.Y / mesh.Bounds.Size.Y) : largest;
        // The animal looks at the player, and the thing shows the side that riders see.
        (thing.LocalPosition, thing.LocalEuler, thing.LocalScale) = (new(room.Max.X * aside, 0, room.Max.Z * ahead), new(0, 180, 0), new(size));
        animal.Add(thing);
        return animal;
    }

    /// <summary>The first object that riders smash for the festival's tokens; null if there is none.</summary>
    public static string? FindOf(SpecialEventBase owner) =>
        (owner.zoneConfig?.zoneGameOjbectConfig ?? owner.zoneGameobjectConfig)?.AllObstacles()
            .SelectMany(static set => set.objects).FirstOrDefault()?.Object.Name;

    public static GameObject Thing(string prop) => Scenery.Build(ThemePlan.Place, ThemePlan.Zone, prop);
}
