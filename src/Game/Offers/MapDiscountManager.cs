namespace Trovano;

public sealed class MapDiscountManager : Singleton<MapDiscountManager>
{
    public void StartDicount() { }
    public void UpdateMapDiscountData() { }
    public void UpdateDiscountAreaState() { }
    public void SetWantMapName(Area area) { }
}
