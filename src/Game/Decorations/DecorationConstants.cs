/*
 * Holds resource paths; a set's id completes ShipLocationSpritePath.
 */
namespace Trovano;

public static class DecorationConstants
{
    public const string Table = "Ostrix/Config/DecorationConfig";

    public const string Icons = "Ostrix/Textures/Icons/Decoration/";
    public const string ShipLocationSpritePath = Icons + "Location_";
}
