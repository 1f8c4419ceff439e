namespace Engine;

/// <summary>Keeps copies of templates for later use instead of destroying them.</summary>
public static class Pools
{
    static readonly PerGame<Dictionary<GameObject, Pool>> pools = new(() => []);
    static readonly PerGame<Dictionary<GameObject, Pool>> homes = new(() => []);

    /// <summary>Makes copies in advance. If the template has a pool already, nothing happens.</summary>
    public static void Create(GameObject template, int size)
    {
        if (!pools.Value.ContainsKey(template)) Of(template).Fill(size);
    }

    static Pool Of(GameObject template) => pools.Value.TryGetValue(template, out var pool) ? pool : Begin(template);

    static Pool Begin(GameObject template) => pools.Value[template] = new(template, copy => homes.Value[copy] = pools.Value[template]);

    /// <summary>Takes a copy, places it and shows it, with the scale of its template. If the pool is empty, it grows.</summary>
    public static GameObject Take(GameObject template, Vector3 at, Quaternion? rotation = null, GameObject? parent = null) =>
        Of(template).Take(at, rotation ?? template.LocalRotation, parent);

    /// <summary>Puts a copy back into its pool. It is moved below the pool's root first and hidden then, so that OnDisable can tell where it is.</summary>
    public static void Return(GameObject copy)
    {
        if (homes.Value.TryGetValue(copy, out var pool)) pool.Return(copy);
        else copy.Destroy();
    }

    public static bool IsPooled(GameObject copy) => homes.Value.ContainsKey(copy);

    public static void ReturnAll(GameObject template)
    {
        if (pools.Value.TryGetValue(template, out var pool)) pool.ReturnAll();
    }

    public static void DestroyAll(GameObject template)
    {
        if (!pools.Value.Remove(template, out var pool)) return;
        foreach (var copy in pool.Copies) homes.Value.Remove(copy);
        pool.Root.Destroy();
        foreach (var copy in pool.Copies) copy.Destroy();
    }

    public static void InUse(GameObject template, List<GameObject> into)
    {
        if (pools.Value.TryGetValue(template, out var pool)) into.AddRange(pool.InUse);
    }
}
