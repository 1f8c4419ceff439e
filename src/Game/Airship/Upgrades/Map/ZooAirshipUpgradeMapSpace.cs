namespace Trovano;

/// <summary>Four worlds, each with a way of its own: an open one tells of its missions, a closed one what it waits for.</summary>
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
