namespace Game.Tests.Rides;

/// <summary>What somebody noticed on the back of one animal, each with the words for it.</summary>
sealed class Diary
{
    readonly Dictionary<string, (string Words, float Value, float Scale)> measured = [];
    readonly Dictionary<string, string> happened = [];

    /// <param name="scale">A difference that nobody overlooks.</param>
    public void Measure(string what, string words, float value, float scale) => measured[what] = (words, value, scale);

    public void Happens(string when, string what) => happened[when] = what;

    /// <summary>What none of the others did, and how much it stands out.</summary>
    public (string Deed, float Distance) OnlyHere(IEnumerable<Diary> others)
    {
        var best = ("", 0f);
        foreach (var (when, what) in happened)
            if (others.All(other => other.happened.GetValueOrDefault(when) != what) && best.Item2 < 3) best = ($"{when} it {what}", 3);
        foreach (var (what, (words, value, scale)) in measured)
        {
            float distance = others.Min(other => MathF.Abs(other.measured[what].Value - value)) / scale;
            if (distance > best.Item2) best = (string.Format(words, value.ToString("0.#")), distance);
        }
        return best;
    }
}
