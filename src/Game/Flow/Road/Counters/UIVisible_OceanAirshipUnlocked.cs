/*
 * Shows its object while energy is needed and the ocean airship is unlocked.
 */
namespace Trovano;

public sealed class UIVisible_OceanAirshipUnlocked : UIVisibleOnCondition
{
    public override bool ShouldBeVisible() => EnergyManager.IsNeeded && ZooAirshipManager.Instance.IsAirshipUnlocked(ZooAirshipType.OCEAN);
}
