namespace Trovano;

public sealed class UIVisible_SpaceAirshipUnlocked : UIVisibleOnCondition
{
    public override bool ShouldBeVisible() => !npsManager.Instance.IsActive && ZooAirshipManager.Instance.IsAirshipUnlocked(ZooAirshipType.SPACE);
}
