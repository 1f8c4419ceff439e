using System.Diagnostics.CodeAnalysis;

namespace Trovano;

/// <summary>
/// Checks of what a manager needs to work. If one fails, an exception ends the current operation; the engine logs it, and the rest of the game goes
/// on.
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

    /// <summary>Stricter than <see cref="NotNull"/>: a destroyed component fails too.</summary>
    public static void ComponentReference([NotNull] Node? component, string message = "")
    {
        if (!component.Alive) Fail("Assert! Component reference missing. ", message);
    }

    public static void True([DoesNotReturnIf(false)] bool condition, string message = "")
    {
        if (!condition) Fail("Assert! Condition Failed. ", message);
    }

    // The message is put together only here, because many of these checks run in every frame.
    [DoesNotReturn]
    static void Fail(string what, string message) => throw new InvalidOperationException(what + message);
}
