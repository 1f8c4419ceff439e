namespace Trovano;

/// <summary>
/// What a pet looks like at its level. The level is the end of its variant's name: "petfox_lvl2". Level 0 is an egg, and from level 3 on it has the
/// shape of a grown animal.
/// </summary>
static class PetAge
{
    const string Mark = "_lvl";
    const int GrownUp = 3;

    /// <summary>The size at each level, as a part of its species' size.</summary>
    static readonly float[] sizes = [1, 0.6f, 0.78f, 0.96f, 1.16f];

    public static int Oldest => sizes.Length - 1;

    /// <summary>The level of this variant; null for an animal that is not a pet.</summary>
    public static int? Of(string skin) => skin.IndexOf(Mark, StringComparison.Ordinal) is >= 0 and var at
        ? Math.Clamp(OstrixNumbersUtils.ToInt(skin[(at + Mark.Length)..]), 0, sizes.Length - 1)
        : null;

    public static string At(string pet, int level) => $"{pet}{Mark}{level}";

    /// <summary>Gives a young pet the big head and short legs of a baby. They disappear as it grows.</summary>
    public static void Shape(GameObject look, Species species, string skin)
    {
        if (Of(skin) is not { } level) return;
        float youth = Math.Clamp((GrownUp - level) / 2f, 0, 1);
        var rig = look.Get<Rig>()!;
        if (youth > 0) rig.Skeleton = species.Baby.Partly(youth).Grow(rig.Skeleton, species);
        look.LocalScale *= sizes[level];
    }

    /// <summary>
    /// How many metres high a picture of the pet has to be. A young one gets less room than its parents need, but it still looks younger.
    /// </summary>
    public static float RoomFor(string pet, int level)
    {
        const float egg = 2.9f, asTheGrown = 0.3f;
        return level < 1 ? egg : Standing(pet) * float.Lerp(sizes[Math.Min(level + 1, Oldest)] / sizes[^1], 1, asTheGrown);
    }

    /// <summary>The height of the full-grown pet on its feet, or more if it spreads wide wings. A penguin is modelled lying on its belly.</summary>
    static float Standing(string pet)
    {
        // The boxes round its parts are a little larger than the pet.
        const float body = 0.92f, aside = 0.78f;
        var grown = Build(pet, Oldest);
        var moves = Movement.Of(AnimalLook.Shape(NamedSkins.Find(pet)!.Species));
        moves.Stand(new(grown.Get<Rig>()!, moves.Middle, 1), 0);
        var size = grown.Get<MeshRenderer>()!.Posed(Matrix4x4.Identity).Size;
        return body * MathF.Max(size.Y, aside * size.X);
    }

    /// <summary>Builds the pet for a picture or a stage.</summary>
    public static GameObject Build(string pet, int level)
    {
        string skin = At(pet, level);
        if (level < 1) return EvolutionEgg.Build(pet);
        string species = NamedSkins.Find(pet)!.Species;
        var look = AnimalLook.Build(species, skin);
        Shape(look, AnimalLook.Shape(species), skin);
        return look;
    }
}
