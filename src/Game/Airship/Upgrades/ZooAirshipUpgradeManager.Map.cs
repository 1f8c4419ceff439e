namespace Trovano;

public sealed partial class ZooAirshipUpgradeManager
{
    public void ShowUpgradeMap() { }
    public void HideUpgradeMap() { }
    public void ScrollToArea(Area area) { }
    public ZooAirshipUpgradeMapBase? GetActiveUpgradeMap() => null;
}
