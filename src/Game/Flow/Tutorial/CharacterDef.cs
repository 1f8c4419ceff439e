namespace Trovano;

public enum CharacterName { Tobin, Wendel }

/// <summary>One of the crew: who speaks, and in which colours.</summary>
public sealed class CharacterDef
{
    public string name = "";

    /// <summary>Its file in content/People/Crew.</summary>
    public string looks = "";
    public Colour portraitFrameColour, barColour;

    public Sprite portrait => Portraits.Of("Crew/" + looks, () => PeopleLook.Build("Crew/" + looks));
}

public sealed partial class GM
{
    /// <summary>In the order of <see cref="CharacterName"/>.</summary>
    public CharacterDef[] characterDefs =
    [
        new() { name = "Tobin", looks = "captain", portraitFrameColour = Colour.Hex("2f78c8"), barColour = Colour.Hex("dff0ff") },
        new() { name = "Wendel", looks = "keeper", portraitFrameColour = Colour.Hex("3f9a4a"), barColour = Colour.Hex("e6f8dc") },
    ];
}
