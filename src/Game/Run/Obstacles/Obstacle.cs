namespace Trovano;

/// <summary>Something on the track that stands in the way, or that bounds it.</summary>
public class Obstacle : ZoneSpecificColorObject
{
    public ObstacleType type;

    /// <summary>Only to look at: animals and the rider pass through it.</summary>
    public bool justScenery;

    /// <summary>An animal has to be stronger than this to smash it.</summary>
    public int smashStrength;

    public bool indestructable, replaceInSpecialEvents, isHighObstacle;

    /// <summary>
    /// Which kind of edge it is: the outer wall of the track, a wall inside it, a drop beside it, a drop ahead, or an arch above it.
    /// </summary>
    public bool isLevelEdge, isCenterEdge, isFallEdge, isFrontEdge, isArch;

    public bool jumpingPlayerDoesntCollide;

    /// <summary>By how many metres the ground ends before this wall.</summary>
    public int alpineGroundPlaneOffset;

    public bool smashed;

    /// <summary>Shown when the obstacle breaks. Without this effect it cannot be broken.</summary>
    public EffectsEvent? destructionEffectsPrefab;
    public GameObject? effectPos;

    /// <summary>
    /// Where festivals may hang decorations: on the ground, on top, below something, on the land behind a wall, or in places that are
    /// filled in a fixed order.
    /// </summary>
    public GameObject[] groundGreeblePlacements = [], raisedGreeblePlacements = [],
        hangingGreeblePlacements = [], bankGreeblePlacements = [], fixOrderLevelObjPlacements = [];
    public int fixOrderLevelReplacementindex;

    /// <summary>Decorations that hang on the obstacle for as long as it stands.</summary>
    public readonly List<GameObject> extraGreeblesSpawned = [];

    /// <summary>Things with writing on them, or with a front, do not follow when their piece of track is turned or mirrored.</summary>
    public bool lockRotation, lockRotationByFixedYAngle, lockFlip, lockLocalFlip;
    public float lockRotationFixedYAngle;

    public bool isEdge => isLevelEdge || isCenterEdge || isFallEdge || isFrontEdge || isArch;

    public override void OnSpawn()
    {
        smashed = false;
        base.OnSpawn();
        if (justScenery)
            foreach (var collider in colliders) collider.Enabled = false;
        if (lockRotation) Object.Rotation = Quaternion.Identity;
        if (lockRotationByFixedYAngle) Object.Euler = Object.Euler with { Y = lockRotationFixedYAngle };
        if (lockFlip) Object.LocalScale = Object.LocalScale with { X = lockLocalFlip ? 1 : Object.LossyScale.X };
    }

    public override void OnRecycled()
    {
        ClearGreeble();
        base.OnRecycled();
    }

    public override void OnDisable()
    {
        if (extraGreeblesSpawned.Count > 0 && Pools.IsPooled(Object)) ClearGreeble();
    }

    public void ClearGreeble()
    {
        foreach (var greeble in extraGreeblesSpawned)
            if (greeble.Alive) Pools.Return(greeble);
        extraGreeblesSpawned.Clear();
    }

    public void Init(Vector3 pos) => Position = pos;

    /// <summary>Removes the obstacle without any effect, as if it had never stood here.</summary>
    public void TakeAway()
    {
        smashed = true;
        ClearGreeble();
        SetComponentsEnabled(false);
    }

    public virtual void DestroyObstacle()
    {
        if (destructionEffectsPrefab is null) return;
        smashed = true;
        ClearGreeble();
        SetComponentsEnabled(false);
        EffectsEvent.SpawnEffect(destructionEffectsPrefab, (effectPos.Live ?? Object).Position);
    }
}
