/*
 * Builds the manager's object with an empty child, which the manager gets as its airshipAnchor.
 */
namespace Trovano;

static class AirshipAnchor
{
    [Template("Scene/ZooAirshipManager")]
    static GameObject Build()
    {
        var all = new GameObject("ZooAirshipManager");
        var anchor = all.Add(new GameObject("airshipAnchor"));
        return all.And<ZooAirshipManager>(m => m.airshipAnchor = anchor);
    }
}
