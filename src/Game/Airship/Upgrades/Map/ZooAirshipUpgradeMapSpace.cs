namespace Trovano;

/// <summary>
/// The space map: four worlds, each with a path of its own. The card shows the missions of an unlocked world, or how another one is
/// unlocked.
/// </summary>
public sealed class ZooAirshipUpgradeMapSpace : ZooAirshipUpgradeMapFarther
{
    public SpaceMissionProgressUI spaceMissionProgressUI = null!;
    public GameObject missionProgressRoot = null!, zoneLockedRoot = null!;
    public Text zoneLockedText = null!;

    protected override void ShowProgress(Area area)
    {
        bool open = WorldManager.Instance.IsAreaUnlockPrerequisiteComplete(area);
        missionProgressRoot.On = open;
        zoneLockedRoot.On = !open;
        if (open) spaceMissionProgressUI.updateUI(area);
        else zoneLockedText.Value = Texts.Get($"area{area}UnlockReq");
    }
}
