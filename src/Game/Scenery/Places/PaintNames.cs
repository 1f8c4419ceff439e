/*
 * Turns enum members into colour names whose positions are the slots of a skin, so renaming a
 * member breaks content that uses the name, and reordering members moves slots.
 */
namespace Trovano;

enum LandColour
{
    Ground, GroundLight, GroundDark, Cut,
    Grass, GrassDark, Lip, Rock, RockLight, RockDark,
    Bark, Leaf, LeafDark, Bloom, BloomLight, Water,
}

enum ThingColour
{
    Wood, WoodLight, WoodDark, Metal, Gold,
    White, Red, Yellow, Blue, Straw, StrawDark,
    Stone, StoneLight, Green, Dark, Glow,
}

enum FarColour
{
    Hill, HillLight, HillDark, Ridge, RidgeLight,
    Cloud, CloudShade, Wood, WoodDark, Field, FieldLight,
    Red, White, Gold, Teal, Dark,
}

enum ShipColour
{
    Hull, Cream, Gold, Deck, DeckDark, Walk, WalkDark,
    Teal, TealDark, Coral, Rope, Dark, Lamp, Glass, Leaf, Bloom,
}

/// <summary>The names that content files use for the sixteen colours of a paint, such as "rockLight".</summary>
static class PaintNames
{
    /// <summary>
    /// Of indexes this with the number of the paint, so the order must be that of Paint: Land,
    /// Things, Far, Ship.
    /// </summary>
    static readonly string[][] all = [Names<LandColour>(), Names<ThingColour>(), Names<FarColour>(), Names<ShipColour>()];

    public static string[] Of(Paint paint) => all[(int)paint];

    static string[] Names<T>() where T : struct, Enum =>
        [.. Enum.GetNames<T>().Select(name => char.ToLowerInvariant(name[0]) + name[1..])];
}
