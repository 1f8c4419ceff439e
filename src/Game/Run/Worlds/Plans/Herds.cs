namespace Trovano;

/// <summary>
/// Which species run in the zones of a world: those that the zone's file names, and those whose own file says that they live there.
/// </summary>
static class Herds
{
    /// <summary>The herd of each zone, in the order of a run.</summary>
    public static HerdRow[][] Of(Area world)
    {
        string[] zones = WorldPlan.Of(world.ToString()).Zones;
        var herds = Array.ConvertAll(zones, zone => ZonePlan.Of(world.ToString(), zone).Herd);
        foreach (var (genus, home) in SpeciesFiles.In(world))
        {
            bool runsEverywhere = home.Zones.Length == 0 && !Array.Exists(herds, herd => Has(herd, genus));
            for (int i = 0; i < zones.Length; i++)
                if ((runsEverywhere || home.Zones.Contains(zones[i])) && !Has(herds[i], genus)) herds[i] = [.. herds[i], new(genus, home.Share, [])];
        }
        return herds;
    }

    /// <summary>The first zone in whose herd a species runs, or -1.</summary>
    public static int FirstZoneOf(Area world, GenusName genus) => Array.FindIndex(Of(world), herd => Has(herd, genus));

    static bool Has(HerdRow[] herd, GenusName genus) => Array.Exists(herd, row => row.Genus == genus);
}
