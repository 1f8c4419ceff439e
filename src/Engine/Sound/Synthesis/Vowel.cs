namespace Engine.Sound;

/// <summary>The four resonances of an adult's mouth for one vowel, in hertz, and how far the mouth is open.</summary>
readonly record struct Vowel(float First, float Second, float Third, float Fourth, float Open)
{
    /// <summary>The letters that "say=" can have. Those that are no vowels are sounds in between.</summary>
    static readonly Dictionary<char, Vowel> letters = new()
    {
        ['a'] = new(760, 1180, 2550, 3600, 1),
        ['e'] = new(520, 1850, 2500, 3550, .85f),
        ['i'] = new(290, 2250, 3000, 3650, .7f),
        ['o'] = new(480, 850, 2450, 3350, .8f),
        ['u'] = new(310, 780, 2250, 3250, .6f),
        ['w'] = new(560, 920, 2450, 3400, .9f),
        ['A'] = new(680, 1700, 2450, 3550, 1),
        ['h'] = new(500, 1480, 2500, 3500, .8f),
        ['m'] = new(250, 950, 2100, 3100, .28f),
        ['r'] = new(470, 1250, 1700, 3200, .75f),
    };

    /// <summary>The mouth at a part of the word, from 0 to 1. It stays on each letter for a while and moves quickly to the next.</summary>
    public static Vowel At(string word, float place)
    {
        float along = place * (word.Length - 1);
        int letter = Math.Min((int)along, Math.Max(0, word.Length - 2));
        var from = letters[word[letter]];
        var to = letters[word[Math.Min(letter + 1, word.Length - 1)]];
        float way = Signal.Ease(Math.Clamp((along - letter - .25f) * 2, 0, 1));
        return new Vowel(
            from.First + (to.First - from.First) * way,
            from.Second + (to.Second - from.Second) * way,
            from.Third + (to.Third - from.Third) * way,
            from.Fourth + (to.Fourth - from.Fourth) * way,
            from.Open + (to.Open - from.Open) * way);
    }

    public static void Check(Settings s, string word)
    {
        foreach (char letter in word)
            if (!letters.ContainsKey(letter)) throw s.Layer.Wrong("say", $"no mouth says '{letter}'; there are {string.Concat(letters.Keys)}");
    }
}
