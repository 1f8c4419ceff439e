namespace Trovano;

public static partial class Auto
{
    public static bool Chance(float chance) => World.Dice.Chance(chance);

    /// <summary>Any element, each with the same chance; the type's default if there are none.</summary>
    public static T? PickOne<T>(IReadOnlyList<T>? from) => from is { Count: > 0 } ? World.Dice.Pick(from) : default;

    public static T? Choose<T>(T[]? from) => PickOne(from);
}
