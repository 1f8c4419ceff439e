namespace Trovano;

// For species that leap over obstacles or onto them.
public partial class Animal
{
    const float ArchHeight = 2, PushOffSeconds = 0.08f;

    protected static bool CanBeVaulted(Obstacle obstacle, int strength) =>
        obstacle.smashStrength <= strength && obstacle is { isLevelEdge: false, isCenterEdge: false, indestructable: false };

    /// <summary>Puts the animal on top of an obstacle, by default in its middle. Most species only reach the lower beam of an arch.</summary>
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
            // The other colliders are for the herd's AI, and for jumps over the obstacle.
            if (body.Object == obstacle.Object) top = MathF.Max(top, body.Bounds.Size.Y);
        return top;
    }

    /// <summary>The animal crouches and pushes off. Yields until it leaves the ground.</summary>
    protected Wait PushOff()
    {
        ResetAnimTrigger("forceBuck");
        SetAnimTrigger("forceBuck");
        if (state == AnimalState.ridden) AudioGlobal.AnimalJump();
        return Seconds(PushOffSeconds);
    }

    /// <summary>Shows the effect of a landing, some metres ahead of the animal.</summary>
    protected void ShowLanding(EffectsEvent? effect, float ahead)
    {
        if (effect.Live is { } shock) EffectsEvent.SpawnEffect(shock, Ahead(ahead), source: this);
    }

    /// <summary>
    /// What the animal smashes by landing on it. Obstacles only count if the species has learned it, and only in missions that allow it.
    /// </summary>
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
