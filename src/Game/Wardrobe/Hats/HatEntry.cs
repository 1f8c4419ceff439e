namespace Trovano;

/// <summary>A hat as the collection's file tells it: a shape from content/People/Hats, what is pinned to it, and its colours.</summary>
public sealed record HatEntry
{
    public required string Name;
    public HatCategory Category;
    [Between(0, 3)] public int Rarity;

    /// <summary>None for a bare head.</summary>
    public string Shape = "";

    /// <summary>From content/People/Trims.</summary>
    public string[] Trims = [];
    public SkinColours? Colours;

    /// <summary>From content/People/Props, by the place where they hang: "chest", "hip", "leftHand" and so on.</summary>
    public Dictionary<string, string> Props = [];

    /// <summary>The colours of a costume that comes with it, and its cut, from content/People/Garments.</summary>
    public SkinColours? Clothes;
    public string Cut = "jumper";

    /// <summary>What flies round it, from content/Particles.</summary>
    public string Particles = "";

    /// <summary>It does not bounce on the hair.</summary>
    public bool StaysOnHead;
    public bool HidesPonytail, HidesFemaleShape, Cape, Skirt;

    public GameObject Build() => new GameObject(Name).And<HatDef>(hat =>
    {
        (hat.Entry, hat.category, hat.rarity) = (this, Category, Rarity);
        if (Clothes is { } colours) (hat.useCustomClothes, hat.customClothes) = (true, new() { Wears = [Cut], Colours = colours });
        (hat.stayOnHead, hat.overridesPonytail, hat.overridesBoobs, hat.capeActivated, hat.skirtActivated) = (StaysOnHead, HidesPonytail, HidesFemaleShape, Cape, Skirt);
    });
}
