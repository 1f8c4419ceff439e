namespace Engine;

/// <summary>Opening the window keeps one core busy for a while. Meanwhile the other cores read what the first picture needs.</summary>
public static class Headstart
{
    /// <param name="more">What the game wants done at the same time. It may only read files and remember what it found.</param>
    public static void Begin(params ReadOnlySpan<Action> more)
    {
        Task.Run(Resources.FindBuilders);
        Task.Run(static () => Sounds.Bank);
        foreach (var lettering in Enum.GetValues<Lettering>()) Task.Run(() => FontFamily.Of(lettering).CapHeight);
        foreach (var work in more) Task.Run(work);
    }

    /// <summary>Paints all icons and keeps them on the disk, so that later starts need not.</summary>
    public static Task PaintIcons() => Task.Run(static () => IconAtlas.Open().Dispose());
}
