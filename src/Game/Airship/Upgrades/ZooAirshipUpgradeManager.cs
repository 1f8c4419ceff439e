namespace Trovano;

public sealed class ZooAirshipUpgradeManager : Singleton<ZooAirshipUpgradeManager>
{
    public List<ZooAirshipUpgradeControllerBase> UpgradeControllers { get; } = [];

    public ZooAirshipUpgradeControllerBase? GetUpgradeController(ZooAirshipType type) => UpgradeControllers.Find(c => c.airshipOwnerType == type);
    public ZooAirshipUpgradeControllerBase? GetActiveUpgradeController() => GetUpgradeController(ZooAirshipManager.Instance.lastAirshipLoaded);
    public T? GetActiveUpgradeControllerTyped<T>() where T : ZooAirshipUpgradeControllerBase => GetActiveUpgradeController() as T;
    public T? GetUpgradeControllerTyped<T>(ZooAirshipType type) where T : ZooAirshipUpgradeControllerBase => GetUpgradeController(type) as T;
    public void ShowUpgradeMap() { }
    public void HideUpgradeMap() { }
    public void ScrollToArea(Area area) { }
    public int GetRegularAirshipLevel() => 0;
    public int GetRegularAirshipMaxLevel() => 0;
    public int GetUserLevel() => 1;
    public List<Area> GetLockedArea(ZooAirshipType type) => [];
    public bool IsAreaUnlocked(Area area) => false;
    public string GetAreaDesc(Area area) => Texts.Get("area" + area) ?? area.ToString();
}
