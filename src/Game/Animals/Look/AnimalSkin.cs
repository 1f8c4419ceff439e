namespace Trovano;

/// <summary>
/// Another look for an animal: new colours, and for rare ones things to wear. Each is a file in the folder of its species, such as
/// content/Animals/zebra/zebra3.json. The natural skin is part of the species' own file.
/// </summary>
public sealed record AnimalSkin : Parts
{
    /// <summary>The species whose body it has. Only needed in the folders of groups, because elsewhere the folder tells it.</summary>
    public string Species = "";

    /// <summary>
    /// For an animal of a group: what is different about its body and its moves. These are fields of the species' file, each of which is
    /// replaced as a whole.
    /// </summary>
    public ContentPart? Shape;

    public SkinColours Colours = new();

    /// <summary>How rare it is and where it appears: fields of <see cref="AnimalVariantMeta"/>.</summary>
    public ContentPart? Collect;

    /// <summary>What a pet wears at each level, from the first on.</summary>
    public Parts[] Ages = [];

    /// <summary>By language. Missing ones are shown in English.</summary>
    public Dictionary<string, SkinTexts> Texts = [];

    internal Species BodyLike(Species species)
    {
        if (Shape is null) return species;
        var own = species with { };
        Shape.Fill(own);
        return own;
    }
}
