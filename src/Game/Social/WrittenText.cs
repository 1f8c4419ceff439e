namespace Trovano;

/// <summary>Filters what a player types for others to read.</summary>
static class WrittenText
{
    /// <summary>Removes spaces only at the beginning, because after one at the end the player types the next word.</summary>
    public static string Clean(string written) => TabooManager.Instance.Replace(written.TrimStart()) ?? "";

    /// <summary>Filters everything that is typed into this field.</summary>
    public static void Filter(TextField field, int longest)
    {
        (field.OnlyShownLetters, field.MaxLength) = (true, longest);
        field.Changed.Add(field, static (field, written) => field.SetSilently(Clean(written)));
    }
}
