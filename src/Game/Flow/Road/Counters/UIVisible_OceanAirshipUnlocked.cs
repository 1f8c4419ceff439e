namespace Trovano;

public sealed class UIVisible_OceanAirshipUnlocked : UIVisibleOnCondition
{
    public override bool ShouldBeVisible() => !npsManager.Instance.IsActive && ZooAirshipManager.Instance.IsAirshipUnlocked(ZooAirshipType.OCEAN);
}
