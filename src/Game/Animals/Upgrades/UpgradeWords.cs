/*
 * Splits an upgrade text into words and turns them into a key and numbers, throwing a
 * FormatException that quotes the faulty text.
 */
using System.Globalization;

namespace Trovano;

/// <summary>An upgrade as a row of a file tells it: its key, then numbers.</summary>
readonly struct UpgradeWords
{
    readonly string[] words;

    public UpgradeWords(string text, string example)
    {
        words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // The example sets the required number of words: "rideLength 2" demands exactly two.
        int asked = example.Split(' ').Length;
        if (words.Length != asked) throw new FormatException($"\"{text}\" is no upgrade; write one like \"{example}\"");
    }

    /// <summary>
    /// TryParse also accepts digits, so IsDefined rejects numbers that belong to no key.
    /// </summary>
    public UpgradeKeys Key() => Enum.TryParse(words[0], out UpgradeKeys key) && Enum.IsDefined(key)
        ? key
        : throw new FormatException($"no upgrade \"{words[0]}\"{Nearest.Question(words[0], Enum.GetNames<UpgradeKeys>())}");

    public float Number(int place) => float.TryParse(words[place], CultureInfo.InvariantCulture, out float number)
        ? number
        : throw new FormatException($"\"{words[place]}\" is no number");
}
