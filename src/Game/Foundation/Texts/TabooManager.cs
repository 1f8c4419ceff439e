namespace Trovano;

/// <summary>Masks forbidden words in what players type for others to read.</summary>
public sealed partial class TabooManager : Singleton<TabooManager>
{
    /// <summary>The longest first, so that the mask can only become shorter.</summary>
    public string[] tabooWords = [];

    /// <summary>Stands for each letter of a word; empty takes the words out.</summary>
    public string replaceKey = "";

    string replaceFullStr = "";

    public string? Replace(string? src)
    {
        if (string.IsNullOrEmpty(src) || tabooWords.Length == 0) return src;
        string mask = Mask();
        foreach (string word in tabooWords)
        {
            if (word.Length == 0 || !src.Contains(word, StringComparison.OrdinalIgnoreCase)) continue;
            if (mask.Length > word.Length) mask = mask[..word.Length];
            src = src.Replace(word, mask, StringComparison.OrdinalIgnoreCase);
        }
        return src;
    }

    string Mask()
    {
        if (replaceKey.Length > 0)
            while (replaceFullStr.Length < tabooWords[0].Length) replaceFullStr += replaceKey;
        return replaceFullStr;
    }
}
