namespace Game.Tests.Rides;

/// <summary>What somebody noticed on the back of one animal, each with the words for it.</summary>
sealed class Diary
{
    readonly Dictionary<string, (string Words, float Value, float Scale)> measured = [];
    readonly Dictionary<string, string> happened = [];

    /// <param name="words">None if it is nothing to tell.</param>
    /// <param name="scale">A difference that nobody overlooks.</param>
    public void Measure(string what, string words, float value, float scale) => measured[what] = (words, value, scale);

    /// <summary>The first word about an occasion counts, and the first occasions tell the most.</summary>
    public void Happens(string when, string what) => happened.TryAdd(when, what);

    public string Of(string when) => happened.GetValueOrDefault(when, "");

    /// <summary>What none of the others did, and how much it stands out.</summary>
    /// <param name="told">Measures that describe another of them already: they describe nobody else, unless there is nothing better.</param>
    public (string Deed, float Distance) OnlyHere(IEnumerable<Diary> others, HashSet<string> told)
    {
        foreach (var (when, what) in happened)
            if (!uneventful.Contains(what) && others.All(other => other.happened.GetValueOrDefault(when) != what)) return ($"{when}, it {what}", certain);
        var (deed, measures, distance) = ("", Array.Empty<string>(), 0f);
        foreach (string one in measured.Keys.Except(told)) Consider(one);
        if (distance < 1)
            foreach (string one in measured.Keys) Consider(one);
        // What is common alone may be rare together: many are fast, and some are deaf.
        if (distance < 1)
            foreach (string one in measured.Keys)
                foreach (string other in measured.Keys) Consider(one, other);
        told.UnionWith(measures);
        return (deed, distance);

        void Consider(params string[] some)
        {
            if (some.Any(what => measured[what].Words == "")) return;
            float apart = others.Min(animal => some.Max(what => Between(animal, what)));
            if (apart > distance) (deed, measures, distance) = (string.Join(", and ", some.Select(Tell)), some, apart);
        }
    }

    const float certain = 3;

    /// <summary>What happens to everybody at times.</summary>
    static readonly string[] uneventful = ["crashes", "passes", "runs on", "has no rider any more", "carries its rider on", "throws its rider off"];

    float Between(Diary other, string what) => MathF.Abs(other.measured[what].Value - measured[what].Value) / measured[what].Scale;

    string Tell(string what)
    {
        var (words, value, _) = measured[what];
        // "It turns 0 degrees" is no way to say that it is deaf.
        string[] both = words.Split('|');
        return MathF.Abs(value) < 0.05f && both.Length > 1 ? both[1] : string.Format(both[0], value.ToString("0.#"));
    }
}
