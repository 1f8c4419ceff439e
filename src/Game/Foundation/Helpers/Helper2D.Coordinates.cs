/*
 * Changes one component of an object's position, rotation or scale through a full cycle: read the
 * vector, copy it with that component replaced, assign the copy back. Setting two coordinates
 * therefore runs the property's getter and setter twice.
 */
namespace Trovano;

/// <summary>Small helpers that are used everywhere in the game.</summary>
public static partial class Helper2D
{
    // Each of these sets one coordinate and leaves the other two. Angles are in degrees.
    public static void SetPosX(GameObject t, float x) => t.Position = t.Position with { X = x };
    /// <summary>
    /// The "with" expression only changes a copy, so the assignment is what reaches the object: (1,
    /// 2, 3) with y = 9 is stored as (1, 9, 3).
    /// </summary>
    public static void SetPosY(GameObject t, float y) => t.Position = t.Position with { Y = y };
    public static void SetPosZ(GameObject t, float z) => t.Position = t.Position with { Z = z };

    public static void SetLocalPosX(GameObject t, float x) => t.LocalPosition = t.LocalPosition with { X = x };
    public static void SetLocalPosY(GameObject t, float y) => t.LocalPosition = t.LocalPosition with { Y = y };
    public static void SetLocalPosZ(GameObject t, float z) => t.LocalPosition = t.LocalPosition with { Z = z };

    /// <summary>
    /// The other two angles are written back just as the getter returned them.
    /// </summary>
    public static void SetEulerX(GameObject t, float x) => t.Euler = t.Euler with { X = x };
    public static void SetEulerY(GameObject t, float y) => t.Euler = t.Euler with { Y = y };
    public static void SetEulerZ(GameObject t, float z) => t.Euler = t.Euler with { Z = z };

    public static void SetLocalEulerX(GameObject t, float x) => t.LocalEuler = t.LocalEuler with { X = x };
    public static void SetLocalEulerY(GameObject t, float y) => t.LocalEuler = t.LocalEuler with { Y = y };
    public static void SetLocalEulerZ(GameObject t, float z) => t.LocalEuler = t.LocalEuler with { Z = z };

    /// <summary>
    /// Zero and negative factors are passed on unchecked.
    /// </summary>
    public static void SetLocalScaleX(GameObject t, float x) => t.LocalScale = t.LocalScale with { X = x };
    public static void SetLocalScaleY(GameObject t, float y) => t.LocalScale = t.LocalScale with { Y = y };
    public static void SetLocalScaleZ(GameObject t, float z) => t.LocalScale = t.LocalScale with { Z = z };
}
