using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// Functions that remember their answers. Only for what follows from the program and its content alone, which outlives
/// any one game.
/// </summary>
public static class Memo
{
    /// <summary>Whoever asks while an answer is being worked out waits for it; different questions are answered side by side.</summary>
    public static Func<TQuestion, TAnswer> Of<TQuestion, TAnswer>(Func<TQuestion, TAnswer> answer) where TQuestion : notnull
    {
        var known = new ConcurrentDictionary<TQuestion, Lazy<TAnswer>>();
        return question => known.GetOrAdd(question, static (q, answer) => new(() => answer(q)), answer).Value;
    }
}
