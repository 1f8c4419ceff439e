namespace Trovano;

// Over things instead of into them.
public partial class Animal
{
    const float ArchHeight = 2, PushOffSeconds = 0.08f;

    protected static bool CanBeVaulted(Obstacle obstacle, int strength) =>
        obstacle.smashStrength <= strength && obstacle is { isLevelEdge: false, isCenterEdge: false, indestructable: false };

    /// <summary>All four feet on top of it, in its middle unless that is left to the rider. Few can climb an arch; others step on its lower beam.</summary>
    protected void StandOn(Obstacle? obstacle, bool inTheMiddle = true, bool climbsArches = false)
    {
        if (obstacle is not { Alive: true }) return;
        float top = obstacle.isArch && !climbsArches ? ArchHeight : TopOf(obstacle);
        Position = new(inTheMiddle && !obstacle.isArch ? obstacle.Position.X : Position.X, top, Position.Z);
    }

    static float TopOf(Obstacle obstacle)
    {
        float top = 0;
        foreach (var body in obstacle.colliders)
            // Its children only tell who looks at it, and who flies over it.
            if (body.Object == obstacle.Object) top = MathF.Max(top, body.Bounds.Size.Y);
        return top;
    }

    /// <summary>Crouches, and pushes off.</summary>
    protected Wait PushOff()
    {
        ResetAnimTrigger("forceBuck");
        SetAnimTrigger("forceBuck");
        if (state == AnimalState.ridden) AudioGlobal.AnimalJump();
        return Seconds(PushOffSeconds);
    }

    /// <summary>What a landing shows, and how far it reaches.</summary>
    protected void ShowLanding(EffectsEvent? effect, float ahead)
    {
        if (effect.Live is { } shock) EffectsEvent.SpawnEffect(shock, Ahead(ahead), source: this);
    }

    /// <summary>Only in missions do those who have learned it break things by landing on them.</summary>
    protected Layers BelowALanding(Layers mask) => Learned(UpgradeKeys.special) > 0 && MissionsAllowIt ? mask : mask & ~(Layers.Obstacle | Layers.SideObstacle);

    static bool MissionsAllowIt
    {
        get
        {
            const int onlyAnimalsCount = 10005;
            if (MissionManager.Instance.GetActiveMissionController() is not { } missions || SpecialBossManager.Instance.bossMissionActivated) return false;
            return !BossMissionManager.Instance.bossMissionActivated || missions.TrackedBossMission?.missionInstance?.id != onlyAnimalsCount;
        }
    }
}
