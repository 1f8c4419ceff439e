namespace Trovano;

/// <summary>A hat as described in the collection's file: a shape from content/People/Hats, its trimmings, and its colours.</summary>
public sealed record HatEntry
{
    /// <summary>All hats. Their order is their index.</summary>
    public static HatEntry[] ReadAll() => Content.Read<HatEntry[]>("Hats/Collection");

    static readonly string[] places = ["chest", "hip", "leftHand", "rightHand", "leftFoot", "rightFoot"];

    public required string Name;
    public HatCategory Category;
    [Between(0, 3)] public int Rarity;

    /// <summary>Empty for a bare head.</summary>
    public string Shape = "";

    /// <summary>What is pinned to the hat, from content/People/Trims.</summary>
    public string[] Trims = [];
    public SkinColours? Colours;

    /// <summary>Things that come with the hat, from content/People/Props, by the place where they hang: "chest", "hip", "leftHand" and so on.</summary>
    public Dictionary<string, string> Props = [];

    /// <summary>The colours of the costume that comes with the hat. Its cut is from content/People/Garments.</summary>
    public SkinColours? Clothes;
    public string Cut = "jumper";

    /// <summary>The particles around the hat, from content/Particles.</summary>
    public string Particles = "";

    /// <summary>If true, the hat does not bounce with the hair.</summary>
    public bool StaysOnHead;

    /// <summary>If true, things in the hands turn with them. Otherwise they stay upright.</summary>
    public bool Gloves;

    public bool HidesPonytail, HidesFemaleShape, Cape, Skirt;

    public GameObject Build() => new GameObject(Name).And<HatDef>(hat =>
    {
        (hat.Entry, hat.category, hat.rarity) = (this, Category, Rarity);
        if (Clothes is { } colours) (hat.useCustomClothes, hat.customClothes) = (true, new() { Wears = [Cut], Colours = colours });
        (hat.stayOnHead, hat.overridesPonytail, hat.overridesBoobs, hat.capeActivated, hat.skirtActivated) =
            (StaysOnHead, HidesPonytail, HidesFemaleShape, Cape, Skirt);
        hat.gloves = Gloves;
    });

    /// <summary>Checks the names, because a wrong one would show as a bare head.</summary>
    [ContentCheck("Hats/Collection.json")]
    static void Check(string path)
    {
        var hats = Content.Read<HatEntry[]>(path);
        Content.RequireOnce(hats, static hat => hat.Name);
        var shapes = new Dictionary<string, string>();
        foreach (var hat in hats)
        {
            string whole = string.Join('+', [hat.Shape, .. hat.Trims]);
            if (hat.Shape != "" && !shapes.TryAdd(whole, hat.Name))
                throw Content.Wrong(hat, "shape", $"\"{shapes[whole]}\" has the same shape; pin something else to one of them");
            hat.RequireParts();
            Texts.Require(hat.Name, hat, beginning: "Hat/");
        }
    }

    void RequireParts()
    {
        if (Shape != "") Content.Require("hat shape", Shape, HatLook.All, this);
        if (Particles != "") Content.Require("kind of particles", Particles, Content.Names("Particles"), this);
        Content.Require("garment", Cut, Content.Names("People/Garments"), this);
        foreach (string trim in Trims) Content.Require("trim", trim, Content.Names("People/Trims"), this);
        foreach (var (place, prop) in Props)
        {
            Content.Require("place for a prop", place, places, this);
            Content.Require("prop", prop, Content.Names("People/Props"), this);
        }
    }
}
