namespace Trovano;

/// <summary>What stands in the light on a festival's screens.</summary>
static class FestivalModels
{
    /// <summary>Its animal, and before its feet something that lies on the track during the festival, on the side away from the words.</summary>
    public static GameObject Star(AnimalVariantMeta star, SpecialEventBase owner)
    {
        const float aside = 0.45f, ahead = 0.8f, largest = 0.8f, beside = 0.42f;
        var animal = AnimalLook.Build(star.genusName.Name, star.id);
        if (FindOf(owner) is not { } find) return animal;
        var thing = Thing(find);
        var room = animal.Get<MeshRenderer>()!.Mesh!.Bounds;
        // A whole fir would reach out of the picture.
        float size = thing.GetInChildren<MeshRenderer>(hidden: true)?.Mesh is { } mesh ? MathF.Min(largest, beside * room.Size.Y / mesh.Bounds.Size.Y) : largest;
        // The animal looks at us, and the thing shows the side that riders come from.
        (thing.LocalPosition, thing.LocalEuler, thing.LocalScale) = (new(room.Max.X * aside, 0, room.Max.Z * ahead), new(0, 180, 0), new(size));
        animal.Add(thing);
        return animal;
    }

    /// <summary>What one smashes for it.</summary>
    public static string? FindOf(SpecialEventBase owner) =>
        (owner.zoneConfig?.zoneGameOjbectConfig ?? owner.zoneGameobjectConfig)?.AllObstacles().SelectMany(static set => set.objects).FirstOrDefault()?.Object.Name;

    public static GameObject Thing(string prop) => Scenery.Build(ThemePlan.Place, ThemePlan.Zone, prop);
}
