/*
 * Chooses what is really put on the track for a given prefab. GetReplacementLevelObject looks at
 * what the prefab carries and leaves obstacles to InPlaceOf, pickups to Crate, and other level
 * objects to the theme's single levelObjReplacement. Each way falls back on the object that came
 * in, so a missing theme or a failed draw changes nothing.
 */
namespace Trovano;

// What stands on the track in place of something else during a festival.
public sealed partial class ThemeManager
{
    public GameObject GetReplacementLevelObject(GameObject levelPrefab, bool dontRandomiseRotation = false)
    {
        if (disableWorldTheme || Worn.Count == 0) return levelPrefab;
        if (levelPrefab.Get<Obstacle>() is { } obstacle)
        {
            if (dontRandomiseRotation && obstacle.justScenery)
                return GetActiveWorldTheme(static theme => theme.flagReplacement is not null)?.flagReplacement ?? levelPrefab;
            // An edge never changes: riders have to recognize it in every season.
            if (obstacle.isEdge) return levelPrefab;
            if (obstacle.replaceInSpecialEvents) return WantsCrate ? Crate(levelPrefab) : InPlaceOf(obstacle);
        }
        if (levelPrefab.Get<Pickup>() is { } pickup) return pickup is PickupOxygen ? levelPrefab : Crate(levelPrefab);
        // Pools and fires must stay what they are.
        if (levelPrefab.Get<LevelObject>() is null || levelPrefab.Get<EffectObstacleBase>() is not null) return levelPrefab;
        return GetActiveWorldTheme(static theme => theme.levelObjReplacement is not null)?.levelObjReplacement ?? levelPrefab;
    }

    /// <summary>
    /// With an option of 30, a value of 0.25 gives 25 and asks for a crate. Unset or 0 draws no
    /// random number.
    /// </summary>
    static bool WantsCrate => CheatOptions.Current.ReplaceObstacleWithPickup is > 0 and var chance && PVPRandom.value * 100 < chance;

    GameObject InPlaceOf(Obstacle obstacle)
    {
        if (GetActiveWorldTheme(theme => theme.HasObstacleReplacements(obstacle.type)) is not { } theme) return obstacle.Object;
        var sets = theme.GetObstacleReplacementsForType(obstacle.type);
        // One draw over all sets, so larger sets come up more often: with 2 and 3 objects, index 3
        // means object 1 of the second. Only that set's percentage then decides, and if it fails,
        // the obstacle stays.
        int index = PVPRandom.Range(0, sets.Sum(static set => set.objects.Count));
        foreach (var set in sets)
        {
            if (index < set.objects.Count) return set.replacementPercentage >= Percent() ? set.objects[index]?.Object ?? obstacle.Object : obstacle.Object;
            index -= set.objects.Count;
        }
        return obstacle.Object;
    }

    GameObject Crate(GameObject insteadOf)
    {
        // While the start is laid, a theme with firstCrates goes first, and that number takes the
        // place of the ship's own chance below.
        var host = LevelSpawner.Existing is { LaysTheStart: true } ? GetActiveWorldTheme(static theme => theme.firstCrates > 0) : null;
        if ((host ?? GetActiveWorldTheme(static theme => theme.HasPickupReplacements()))?.GetPickupReplacements() is not { } crates) return insteadOf;
        if ((host?.firstCrates ?? crates.ChanceOn(ZooAirshipManager.Instance.lastAirshipLoaded)) <= Percent()) return insteadOf;
        return crates.objects[PVPRandom.Range(0, crates.objects.Count)] is { } crate && crate.Available() ? crate.Object : insteadOf;
    }
}
