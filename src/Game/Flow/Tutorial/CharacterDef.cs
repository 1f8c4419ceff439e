namespace Trovano;

public enum CharacterName { Tobin, Wendel }

/// <summary>A member of the crew who speaks to the player, with the colours of the speech box.</summary>
public sealed class CharacterDef
{
    public string name = "";

    /// <summary>The name of the model's file in content/People/Crew.</summary>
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
