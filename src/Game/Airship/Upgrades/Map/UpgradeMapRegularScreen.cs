/*
 * Turns each world into a stop, lets UpgradeMapLand build the islands and the path from them, and
 * then adds sky, title, coins and the card. The sky and the card take parts from the map, so the
 * land has to be built first.
 */
namespace Trovano;

/// <summary>The map of the first airship: five levels over each of its worlds, joined by one path.</summary>
static class UpgradeMapRegularScreen
{
    static readonly Area[] worlds = [Area.Savannah, Area.jungle, Area.alpine, Area.outback, Area.arctic];

    [Template("UpgradeMaps/UpgradeMapRegular")]
    static GameObject Build()
    {
        var map = UpgradeMapLand.Build<ZooAirshipUpgradeMapRegular>(ZooAirshipType.REGULAR, [.. worlds.Select(Stop)], "airship", isOneWay: true);
        (map.enclosureAnticipationEffect, map.enclosureSpawnEffect) = (EffectTemplates.Of("ShipWorks"), EffectTemplates.Of("ShipGrown"));
        return UpgradeMapLand.Finish(map, Kit.Box("Sky").Fill().And<MapSky>(s => s.scroll = map.scrollRect), Hue.Green, Purse.Coins, UpgradeMapBar.Build(map));
    }

    static UpgradeMapLand.Stop Stop(Area area)
    {
        // Only the first letter is changed: jungle gives the place "Jungle" and the prop
        // "islandJungle".
        string name = area.ToString(), place = char.ToUpperInvariant(name[0]) + name[1..];
        return new(area, place, area == Area.Savannah ? "plain" : "", "island" + place);
    }
}
