namespace Trovano;

/// <summary>Small things that the game does everywhere.</summary>
public static partial class Helper2D
{
    // One coordinate, while the other two stay. Angles are in degrees.
    public static void SetPosX(GameObject t, float x) => t.Position = t.Position with { X = x };
    public static void SetPosY(GameObject t, float y) => t.Position = t.Position with { Y = y };
    public static void SetPosZ(GameObject t, float z) => t.Position = t.Position with { Z = z };

    public static void SetLocalPosY(GameObject t, float y) => t.LocalPosition = t.LocalPosition with { Y = y };
    public static void SetLocalPosZ(GameObject t, float z) => t.LocalPosition = t.LocalPosition with { Z = z };

    public static void SetEulerY(GameObject t, float y) => t.Euler = t.Euler with { Y = y };
}
