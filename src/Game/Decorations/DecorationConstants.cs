namespace Trovano;

public static class DecorationConstants
{
    public const string Table = "Ostrix/Config/DecorationConfig";

    /// <summary>Only the shop sells it.</summary>
    public const string OnlyIapDEcoration = "Decoration1029";

    public const string Icons = "Ostrix/Textures/Icons/Decoration/";
    public const string ShipLocationSpritePath = Icons + "Location_";
}
