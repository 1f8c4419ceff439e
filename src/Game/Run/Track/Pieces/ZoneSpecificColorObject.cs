namespace Trovano;

/// <summary>Anything on the track that takes the colours of its zone and waits in a pool when it isn't used.</summary>
public class ZoneSpecificColorObject : Component
{
    /// <summary>For each renderer, which colours of the zone's palette it has.</summary>
    public int[] colourPointerArray = [];
    public MeshRenderer?[] meshRenderer = [];

    /// <summary>When set, the object returns to its pool by itself, and not together with the track that it stood on.</summary>
    public bool recycleBySelf;

    public readonly List<MeshRenderer> renderers = [];
    public readonly List<Collider> colliders = [];
    public readonly List<Particles> particleSystems = [];
    public readonly List<EffectObstacleBase> obstacleEffects = [];

    public override void OnCreate()
    {
        Object.GetAll(renderers, hidden: true);
        Object.GetAll(colliders, hidden: true);
        Object.GetAll(particleSystems, hidden: true);
        Object.GetAll(obstacleEffects, hidden: true);
    }

    public virtual void OnSpawn() => SetComponentsEnabled(true);
    public virtual void OnRecycled() => SetComponentsEnabled(false);

    public void SetColoursFromZone(ZoneDef? zone)
    {
        if (zone is null) return;
        for (int i = 0; i < colourPointerArray.Length && i < meshRenderer.Length; i++)
            if (colourPointerArray[i] < zone.materialPalette.Length && meshRenderer[i].Live is { } coloured)
                coloured.Skin = zone.materialPalette[colourPointerArray[i]];
        Get<SideWall>()?.Wear(zone);
    }

    protected void SetComponentsEnabled(bool enable)
    {
        foreach (var renderer in renderers) renderer.Visible = enable;
        foreach (var collider in colliders) collider.Enabled = enable;
        foreach (var particles in particleSystems)
            if (enable) particles.Play();
            else particles.Stop();
        foreach (var effect in obstacleEffects) effect.Enabled = enable;
    }
}
