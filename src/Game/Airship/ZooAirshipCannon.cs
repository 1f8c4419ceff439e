/*
 * Marks an airship's cannon and holds its launch parent object.
 */
namespace Trovano;

public sealed class ZooAirshipCannon : Component
{
    public GameObject? cannonLaunchParent;

    public void Launch() { }
}
