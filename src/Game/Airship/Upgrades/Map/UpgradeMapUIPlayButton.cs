namespace Trovano;

/// <summary>Starts a run in a world directly from the map.</summary>
public sealed class UpgradeMapUIPlayButton : Component
{
    public Area areaToPlay = Area.None;

    public void Show() => Object.On = true;
    public void Hide() => Object.On = false;

    public void UIResponse_SelectArea() => ZooAirshipUpgradeManager.Instance.ActiveUpgradeMap?.UIResponse_SelectArea(areaToPlay);
}
