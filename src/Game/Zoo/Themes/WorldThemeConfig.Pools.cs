namespace Trovano;

public enum PoolOperation { Create, Destroy, Recycle }

public sealed partial class WorldThemeConfig
{
    /// <summary>What a run puts up again and again comes from pools.</summary>
    public void ModifyPools(PoolOperation operation)
    {
        foreach (var template in Pooled().Distinct())
            switch (operation)
            {
                case PoolOperation.Create: Pools.Create(template, 0); break;
                case PoolOperation.Recycle: Pools.ReturnAll(template); break;
                case PoolOperation.Destroy: Pools.DestroyAll(template); break;
            }
    }

    /// <summary>All that it puts on a track: what had no pool here would stay behind in the next run.</summary>
    IEnumerable<GameObject> Pooled()
    {
        var obstacles = Enum.GetValues<ObstacleType>().SelectMany(GetObstacleReplacementsForType).SelectMany(static set => set.objects).Select(static o => o.Object);
        var crates = GetPickupReplacements()?.objects.Select(static crate => crate.Object) ?? [];
        var greebles = GetGreebleReplacements().SelectMany(static set => (GreebleReplacements.ObjectReplacement[])[set.ground, set.raised, set.hanging, set.fixedOrder]).SelectMany(static set => set.objects);
        return obstacles.Concat(crates).Concat(greebles).Concat(((GameObject?[])[flagReplacement, levelObjReplacement]).OfType<GameObject>());
    }
}
