namespace Trovano;

/// <summary>
/// Another look for an animal: new colours, and for the rare ones things to wear. Each is a file in the folder of its species,
/// content/Animals/zebra/zebra3.json. The natural skin stands in the species' own file.
/// </summary>
public sealed record AnimalSkin : Parts
{
    public SkinColours Colours = new();
}
