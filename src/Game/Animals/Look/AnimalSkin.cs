namespace Trovano;

/// <summary>
/// Another look for an animal: new colours, and for the rare ones things to wear. Each is a file in the folder of its species,
/// content/Animals/zebra/zebra3.json. The natural skin stands in the species' own file.
/// </summary>
public sealed record AnimalSkin : Parts
{
    /// <summary>Whose body it has. Only told in the folders of the groups, where the folder doesn't say it.</summary>
    public string Species = "";

    /// <summary>What an animal of a group has of its own in body and moves: fields of its species' file, each told whole.</summary>
    public ContentPart? Shape;

    public SkinColours Colours = new();

    /// <summary>How rare it is and where it is met: the fields of its AnimalVariantMeta.</summary>
    public ContentPart? Collect;

    /// <summary>What a pet wears at each level from the first on.</summary>
    public Parts[] Ages = [];

    /// <summary>By language; what is missing shows in English.</summary>
    public Dictionary<string, SkinTexts> Texts = [];

    internal Species BodyLike(Species species)
    {
        if (Shape is null) return species;
        var own = species with { };
        Shape.Fill(own);
        return own;
    }
}
