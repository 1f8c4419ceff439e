using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// Makes functions that remember their results. Use them only for what depends on nothing but the program and its content: the results
/// outlive the current game.
/// </summary>
public static class Memo
{
    /// <summary>Remembers every result. A second caller with the same argument waits for the first; different arguments are worked out in parallel.</summary>
    public static Func<TQuestion, TAnswer> Of<TQuestion, TAnswer>(Func<TQuestion, TAnswer> answer) where TQuestion : notnull
    {
        var known = new ConcurrentDictionary<TQuestion, Lazy<TAnswer>>();
        return question => known.GetOrAdd(question, static (q, answer) => new(() => answer(q)), answer).Value;
    }

    /// <summary>
    /// Forgets a result that nobody has asked for between two clean-ups. For values that one world needs all the time and the next one may not need
    /// at all.
    /// </summary>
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
    /// Forgets all results when the game cleans up. For content files, whose values nobody may change. Building a world or a ship reads the same
    /// files hundreds of times, but afterwards they would only take memory.
    /// </summary>
    public static Func<string, T> UntilCleanUp<T>(Func<string, T> read)
    {
        var known = new ConcurrentDictionary<(string Folder, string Name), Lazy<T>>();
        Resources.CleaningUp += known.Clear;
        return name => known.GetOrAdd((Content.Folder, name), static (key, read) => new(() => read(key.Name)), read).Value;
    }
}
