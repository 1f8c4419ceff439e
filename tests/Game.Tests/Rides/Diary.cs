namespace Game.Tests.Rides;

/// <summary>What was noticed while riding one animal, with the words that describe it.</summary>
sealed class Diary
{
    readonly Dictionary<string, (string Words, float Value, float Scale)> measured = [];
    readonly Dictionary<string, string> happened = [];

    /// <param name="words">Null if it is not worth describing.</param>
    /// <param name="scale">A difference of this size is noticed by everybody.</param>
    public void Measure(string what, string words, float value, float scale) => measured[what] = (words, value, scale);

    /// <summary>Only the first note for each occasion is kept, because the first ones are the most typical.</summary>
    public void Happens(string when, string what) => happened.TryAdd(when, what);

    public string Of(string when) => happened.GetValueOrDefault(when, "");

    /// <summary>The most unusual thing about this animal, compared with the others, and how unusual it is.</summary>
    /// <param name="told">What was already used to describe other animals. It is only used again if there is nothing better.</param>
    public (string Deed, float Distance) OnlyHere(IEnumerable<Diary> others, HashSet<string> told)
    {
        foreach (var (when, what) in happened)
            if (!uneventful.Contains(what) && others.All(other => other.happened.GetValueOrDefault(when) != what)) return ($"{when}, it {what}", certain);
        var (deed, measures, distance) = ("", Array.Empty<string>(), 0f);
        foreach (string one in measured.Keys.Except(told)) Consider(one);
        if (distance < 1)
            foreach (string one in measured.Keys) Consider(one);
        // Two common properties can be rare together: many animals are fast, and some can't be steered.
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

    /// <summary>Things that happen with every animal at times.</summary>
    static readonly string[] uneventful = ["crashes", "passes", "runs on", "has no rider any more", "carries its rider on", "throws its rider off"];

    float Between(Diary other, string what) => MathF.Abs(other.measured[what].Value - measured[what].Value) / measured[what].Scale;

    string Tell(string what)
    {
        var (words, value, _) = measured[what];
        // For a value of 0 there may be better words, such as "can't be steered" for "turns 0 degrees".
        string[] both = words.Split('|');
        return MathF.Abs(value) < 0.05f && both.Length > 1 ? both[1] : string.Format(both[0], value.ToString("0.#"));
    }
}
