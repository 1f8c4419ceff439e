namespace Trovano;

public static partial class Auto
{
    public static bool Chance(float chance) => World.Dice.Chance(chance);

    /// <summary>Any element, each as likely; the type's default when there is none.</summary>
    public static T? PickOne<T>(IReadOnlyList<T>? from) => from is { Count: > 0 } ? World.Dice.Pick(from) : default;

    public static T? Choose<T>(T[]? from) => PickOne(from);
}
