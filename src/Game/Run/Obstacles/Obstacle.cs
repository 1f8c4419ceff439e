namespace Trovano;

/// <summary>Something on the track that stands in the way, or that bounds it.</summary>
public class Obstacle : ZoneSpecificColorObject
{
    public ObstacleType type;

    /// <summary>Only to look at: nobody bumps into it.</summary>
    public bool justScenery;

    /// <summary>An animal has to be stronger than this to smash it.</summary>
    public int smashStrength;

    public bool indestructable, replaceInSpecialEvents, isHighObstacle;

    /// <summary>The outer wall of the track, a wall inside it, a drop beside it or ahead, an arch above it.</summary>
    public bool isLevelEdge, isCenterEdge, isFallEdge, isFrontEdge, isArch;

    public bool jumpingPlayerDoesntCollide;

    /// <summary>How much less than from wall to wall the ground reaches here.</summary>
    public int alpineGroundPlaneOffset;

    public bool smashed;
    public EffectsEvent? destructionEffectsPrefab;
    public GameObject? effectPos;

    /// <summary>Decoration that hangs on it for as long as it stands.</summary>
    public readonly List<GameObject> extraGreeblesSpawned = [];

    public bool isEdge => isLevelEdge || isCenterEdge || isFrontEdge || isFallEdge || isArch;

    public override void OnSpawn()
    {
        smashed = false;
        base.OnSpawn();
        if (!justScenery) return;
        foreach (var collider in colliders) collider.Enabled = false;
    }

    public override void OnRecycled()
    {
        ClearGreeble();
        base.OnRecycled();
    }

    public void ClearGreeble()
    {
        foreach (var greeble in extraGreeblesSpawned)
            if (greeble.Alive) Pools.Return(greeble);
        extraGreeblesSpawned.Clear();
    }

    public virtual void DestroyObstacle()
    {
        if (destructionEffectsPrefab is null) return;
        smashed = true;
        SetComponentsEnabled(false);
        EffectsEvent.SpawnEffect(destructionEffectsPrefab, null, (effectPos.Live ?? Object).Position, null, null, 0);
    }
}
