/*
 * Keeps one shared set of VIP data, screens and animal properties for as long as the singleton
 * lives; vipEnclosure can be null, so callers must allow for that.
 */
namespace Trovano;

public sealed class VipManager : Singleton<VipManager>
{
    public VipUserData vipUserData { get; } = new();
    public VipUIController vipUIMgr { get; } = new();
    public AnimalPropertyController animalPropertyController { get; } = new();
    public GameObject? vipEnclosure => null;

    public bool IsVipEnable() => false;

    /// <summary>The caller adds its own areas to the list.</summary>
    public List<Area> GetDownloadAreas() => [];

    public void ConstructVipSectionGroup() { }
}
