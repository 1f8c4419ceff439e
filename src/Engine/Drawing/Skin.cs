namespace Engine;

/// <summary>The sixteen colours that a mesh can name. The opacity of a colour says how much it glows.</summary>
public sealed class Skin(string name, Colour[] colours) : IShared
{
    public const int Slots = 16;

    public string Name => name;
    public Colour[] Colours { get; } = colours.Length == Slots
        ? colours
        : throw new ArgumentException($"skin {name} has {colours.Length} colours instead of {Slots}");
}
