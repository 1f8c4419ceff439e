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

    /// <summary>For what one land asks for again and again, and the next one never: forgotten when nobody has asked between two clean-ups.</summary>
    public static Func<TQuestion, TAnswer> WhileAsked<TQuestion, TAnswer>(Func<TQuestion, TAnswer> answer) where TQuestion : notnull
    {
        var known = new ConcurrentDictionary<TQuestion, Lazy<TAnswer>>();
        var asked = new ConcurrentDictionary<TQuestion, bool>();
        Resources.CleaningUp += () =>
        {
            foreach (var question in known.Keys)
                if (!asked.ContainsKey(question)) known.TryRemove(question, out _);
            asked.Clear();
        };
        return question =>
        {
            asked.TryAdd(question, true);
            return known.GetOrAdd(question, static (q, answer) => new(() => answer(q)), answer).Value;
        };
    }

    /// <summary>
    /// For what is read from a file of the content and changed by nobody. Building a land or a ship asks for the same files
    /// hundreds of times; afterwards they only take room, so the answers are forgotten when the game cleans up.
    /// </summary>
    public static Func<string, T> UntilCleanUp<T>(Func<string, T> read)
    {
        var known = new ConcurrentDictionary<(string Folder, string Name), Lazy<T>>();
        Resources.CleaningUp += known.Clear;
        return name => known.GetOrAdd((Content.Folder, name), static (key, read) => new(() => read(key.Name)), read).Value;
    }
}
