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
        foreach (string one in measured.Keys) Consider(one, one);
        // What is common alone may be rare together: many are fast, and some are deaf.
        if (best.Item2 < 1)
            foreach (string one in measured.Keys)
                foreach (string other in measured.Keys) Consider(one, other);
        return best;

        void Consider(string one, string other)
        {
            float distance = others.Min(animal => MathF.Max(Between(animal, one), Between(animal, other)));
            if (distance > best.Item2) best = (one == other ? Tell(one) : $"{Tell(one)}, and {Tell(other)}", distance);
        }
    }

    float Between(Diary other, string what) => MathF.Abs(other.measured[what].Value - measured[what].Value) / measured[what].Scale;
    string Tell(string what) => string.Format(measured[what].Words, measured[what].Value.ToString("0.#"));
}
