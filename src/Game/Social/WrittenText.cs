namespace Trovano;

/// <summary>What a player writes for others to read, while he writes it.</summary>
static class WrittenText
{
    /// <summary>A space at the end stays: the next word follows it.</summary>
    public static string Clean(string written) => TabooManager.Instance.Replace(written.TrimStart()) ?? "";

    /// <summary>Filters a field from now on.</summary>
    public static void Filter(TextField field, int longest)
    {
        (field.OnlyShownLetters, field.MaxLength) = (true, longest);
        field.Changed.Add(field, static (field, written) => field.SetSilently(Clean(written)));
    }
}
