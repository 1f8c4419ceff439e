namespace Trovano;

/// <summary>One of the upgrades from which the player can choose.</summary>
public abstract class ZooAirshipSpaceUI_UpgradeBarBase : Component
{
    public Text barTitle = null!, upgradeDesc = null!;
    public Image picture = null!;
    public ZooAirshipSpaceUI_UpgradePanel? airshipUpgradeUI { get; private set; }

    protected virtual void SetupUpgrades(ZooAirshipSpaceUI_UpgradePanel panel) => airshipUpgradeUI = panel;
    public virtual void SelectUpgrade() => airshipUpgradeUI?.SelectUpgrade(this);
}
