/*
 * Answers callers without starting a sale: StartDicount returns false, the other methods do
 * nothing.
 */
namespace Trovano;

public sealed class MapDiscountManager : Singleton<MapDiscountManager>
{
    public bool StartDicount(bool mayOpen) => false;
    public void UpdateMapDiscountData() { }
    public void UpdateDiscountAreaState() { }
    public void SetWantMapName(Area area) { }
}
