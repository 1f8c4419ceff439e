namespace Trovano;

// What stands on the track in place of something else.
public sealed partial class ThemeManager
{
    public GameObject GetReplacementLevelObject(GameObject levelPrefab, bool dontRandomiseRotation = false)
    {
        if (disableWorldTheme || activeWorldThemes.Count == 0) return levelPrefab;
        if (levelPrefab.Get<Obstacle>() is { } obstacle)
        {
            if (dontRandomiseRotation && obstacle.justScenery) return GetActiveWorldTheme(static theme => theme.flagReplacement is not null)?.flagReplacement ?? levelPrefab;
            // Whoever runs towards a brink has to know it again in every season.
            if (obstacle.isEdge) return levelPrefab;
            if (obstacle.replaceInSpecialEvents) return InPlaceOf(obstacle);
        }
        if (levelPrefab.Get<Pickup>() is { } pickup) return pickup is PickupOxygen ? levelPrefab : InPlaceOf(pickup);
        return levelPrefab.Get<LevelObject>() is null ? levelPrefab : GetActiveWorldTheme(static theme => theme.levelObjReplacement is not null)?.levelObjReplacement ?? levelPrefab;
    }

    GameObject InPlaceOf(Obstacle obstacle)
    {
        if (GetActiveWorldTheme(theme => theme.HasObstacleReplacements(obstacle.type)) is not { } theme) return obstacle.Object;
        var sets = theme.GetObstacleReplacementsForType(obstacle.type);
        int index = PVPRandom.Range(0, sets.Sum(static set => set.objects.Count));
        foreach (var set in sets)
        {
            if (index < set.objects.Count) return set.replacementPercentage >= Percent() ? set.objects[index]?.Object ?? obstacle.Object : obstacle.Object;
            index -= set.objects.Count;
        }
        return obstacle.Object;
    }

    GameObject InPlaceOf(Pickup pickup)
    {
        if (GetActiveWorldTheme(static theme => theme.HasPickupReplacements())?.GetPickupReplacements() is not { } crates) return pickup.Object;
        if (crates.ChanceOn(ZooAirshipManager.Instance.lastAirshipLoaded) <= Percent()) return pickup.Object;
        return crates.objects[PVPRandom.Range(0, crates.objects.Count)] is { } crate && crate.Available() ? crate.Object : pickup.Object;
    }
}
