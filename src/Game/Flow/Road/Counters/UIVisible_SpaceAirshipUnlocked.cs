/*
 * Shows its object while energy is needed and the space airship is unlocked.
 */
namespace Trovano;

public sealed class UIVisible_SpaceAirshipUnlocked : UIVisibleOnCondition
{
    public override bool ShouldBeVisible() => EnergyManager.IsNeeded && ZooAirshipManager.Instance.IsAirshipUnlocked(ZooAirshipType.SPACE);
}
