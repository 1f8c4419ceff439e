using System.Diagnostics.CodeAnalysis;

namespace Trovano;

/// <summary>
/// What a manager takes for granted. A broken assumption ends the operation with an error, which the engine logs; the
/// rest of the game goes on.
/// </summary>
public static class Requires
{
    public static void Assert([DoesNotReturnIf(false)] bool condition, string message = "")
    {
        if (!condition) Fail("", message);
    }

    public static void SingletonExists([NotNull] object? instance, string message = "")
    {
        if (instance is null) Fail("Assert! Singleton doesn't exist. ", message);
    }

    public static void NotNull([NotNull] object? obj, string message = "")
    {
        if (obj is null) Fail("Assert! Null reference. ", message);
    }

    /// <summary>Stricter than <see cref="NotNull"/>: a destroyed component will not do.</summary>
    public static void ComponentReference([NotNull] Node? component, string message = "")
    {
        if (!component.Alive) Fail("Assert! Component reference missing. ", message);
    }

    public static void True([DoesNotReturnIf(false)] bool condition, string message = "")
    {
        if (!condition) Fail("Assert! Condition Failed. ", message);
    }

    // The text is joined only here: assertions stand in places that run every frame.
    [DoesNotReturn]
    static void Fail(string what, string message) => throw new InvalidOperationException(what + message);
}
