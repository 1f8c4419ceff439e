namespace Trovano;

/// <summary>
/// A species in a zone's herd, written as "zebra 3" or "zebra 0.5 skins 1 2": its share of the herd, and which of its skins may come.
/// </summary>
sealed record HerdRow(GenusName Genus, float Share, int[] Skins)
{
    [Example("zebra 3")]
    public static HerdRow Parse(string text)
    {
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length < 2) throw new FormatException("a herd is told by a species and its share, like \"zebra 3\"");
        var genus = GenusName.Parse(words[0]);
        if (words.Length > 2 && words[2] != "skins") throw new FormatException($"\"{words[2]}\" says nothing about a herd; did you mean \"skins\"?");
        int last = AnimalLook.Skins(genus.Name).Length - 1;
        return new(genus, Written.Number(words[1], "the share", 0), [.. words.Skip(3).Select(skin => (int)Written.Number(skin, "the skin", 0, last))]);
    }
}
