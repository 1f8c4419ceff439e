namespace Engine;

/// <summary>A palette: the sixteen colours that a mesh can use. A colour's opacity is not how transparent it is but how much it glows.</summary>
public sealed class Skin(string name, Colour[] colours) : IShared
{
    public const int Slots = 16;

    /// <summary>White, for meshes without a skin.</summary>
    public static readonly Skin Plain = Of("plain", "#ffffff");

    public string Name => name;
    public Colour[] Colours { get; } = colours.Length == Slots
        ? colours
        : throw new ArgumentException($"skin {name} has {colours.Length} colours instead of {Slots}");

    /// <summary>
    /// Makes a skin from colours such as "#ffd7e6", or "#5ff0ffd0" for one that glows. If there are fewer than sixteen, the last one fills the rest.
    /// </summary>
    public static Skin Of(string name, params ReadOnlySpan<string> texts)
    {
        var colours = new Colour[Slots];
        for (int i = 0; i < Slots; i++)
        {
            var text = texts[Math.Min(i, texts.Length - 1)];
            colours[i] = text.TrimStart('#').Length == 6 ? Colour.Hex(text).WithAlpha(0) : Colour.Hex(text);
        }
        return new(name, colours);
    }
}
