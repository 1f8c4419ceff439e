/*
 * Finds decorations in the active theme for the marked places of an obstacle and puts them there.
 * AddGreeblesToObstacles goes through the five kinds of place, and its local Add pairs each with
 * the theme's sets that are not empty. AddGreeblesToPlacements then chooses a number for each
 * place, and GreebleFor turns it into a template or null. What is made gathers in one list for the
 * caller.
 */
namespace Trovano;

// The decorations that festivals hang on obstacles.
public sealed partial class ThemeManager
{
    /// <summary>Places with these names only take a decoration that was made for them.</summary>
    public List<string> greebleSpecificNames = ["GGP_Bridge", "RGP_Float"];

    /// <summary>Returns what was added; null if no theme has anything for this obstacle.</summary>
    public List<GameObject>? AddGreeblesToObstacles(Obstacle? obstacle, bool spawnFromPool)
    {
        if (Worn.Count == 0 || obstacle is null) return null;
        if (GetActiveWorldTheme(static theme => theme.HasGeebleReplacements())?.GetGreebleReplacements() is not { Count: > 0 } all) return null;
        // Stays empty, rather than null, if a theme was found but no place got anything.
        var placed = new List<GameObject>();
        Add(static set => set.ground, obstacle.groundGreeblePlacements);
        Add(static set => set.raised, obstacle.raisedGreeblePlacements);
        Add(static set => set.hanging, obstacle.hangingGreeblePlacements);
        Add(static set => set.banks, obstacle.bankGreeblePlacements);
        Add(static set => set.fixedOrder, obstacle.fixOrderLevelObjPlacements, isFixedOrder: true);
        return placed;

        void Add(Func<GreebleReplacements, GreebleReplacements.ObjectReplacement> kind, GameObject[] placements, bool isFixedOrder = false) =>
            AddGreeblesToPlacements(obstacle, placements, [.. all.Select(kind).Where(static set => set.HasObjects())], spawnFromPool, isFixedOrder, placed);
    }

    void AddGreeblesToPlacements(Obstacle parentObstacle, GameObject[] placements,
        GreebleReplacements.ObjectReplacement[] sets, bool spawnFromPool, bool isFixedOrder, List<GameObject> placed)
    {
        if (placements.Length == 0 || sets.Length == 0) return;
        int count = sets.Sum(static set => set.objects.Count);
        foreach (var placement in placements)
        {
            if (!placement.Alive) continue;
            // In fixed order nothing is drawn: the obstacle's own index serves for each of its
            // places, and one past the last object finds no template.
            int index = isFixedOrder ? parentObstacle.fixOrderLevelReplacementindex : PVPRandom.Range(0, count);
            if (GreebleFor(placement, sets, index) is not { } template) continue;
            var greeble = spawnFromPool
                ? Pools.Take(template, placement.Position, placement.Rotation)
                : template.Copy(placement.Position, rotation: placement.Rotation, parent: parentObstacle.Object);
            // Pooled decorations are not children of the obstacle, unlike copies, so it has to
            // list them.
            if (spawnFromPool) parentObstacle.extraGreeblesSpawned.Add(greeble);
            greeble.LocalScale = parentObstacle.Object.LocalScale;
            placed.Add(greeble);
        }
    }

    GameObject? GreebleFor(GameObject placement, GreebleReplacements.ObjectReplacement[] sets, int index)
    {
        bool isSpecific = greebleSpecificNames.Contains(placement.Name);
        foreach (var set in sets)
        {
            // The index counts through all sets in a row: with sets of 3 and 2, index 4 becomes 1
            // in the second.
            if (index >= set.objects.Count)
            {
                index -= set.objects.Count;
                continue;
            }
            if (index < 0 || set.replacementPercentage <= Percent() || set.objects[index] is not { } template) continue;
            var greeble = template.Get<Greeble>();
            // A template with a Greeble judges the place itself; one without fits anywhere but at
            // the names in greebleSpecificNames.
            if (greeble?.ValidateRelateTransform(placement) ?? !isSpecific) return template;
        }
        return null;
    }
}
