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

    /// <summary>Without one it cannot be broken.</summary>
    public EffectsEvent? destructionEffectsPrefab;
    public GameObject? effectPos;

    /// <summary>Where festivals may hang things: on the ground, on top, below something, on the land behind a bank, or each in its own place.</summary>
    public GameObject[] groundGreeblePlacements = [], raisedGreeblePlacements = [], hangingGreeblePlacements = [], bankGreeblePlacements = [], fixOrderLevelObjPlacements = [];
    public int fixOrderLevelReplacementindex;

    /// <summary>Decoration that hangs on it for as long as it stands.</summary>
    public readonly List<GameObject> extraGreeblesSpawned = [];

    /// <summary>Things with writing on them, or with a front, do not follow the turns and mirrors of the track.</summary>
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

    /// <summary>As if it had never stood here.</summary>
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
        SetComponentsEnabled(false);
        EffectsEvent.SpawnEffect(destructionEffectsPrefab, (effectPos.Live ?? Object).Position);
    }
}
