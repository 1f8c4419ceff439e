/*
 * Decides whether a trigger touched in flight is ignored, smashed or ends the jump, and counts
 * obstacles jumped over when their trick zone is left. The order of checks matters: the race buff
 * and smashing come before the crash.
 */
namespace Trovano;

// What happens when the flying rider touches something.
public sealed partial class Player
{
    /// <summary>The strength of the rider's own boots. Weaker obstacles break when he flies into them.</summary>
    public int smashStrength = 1;

    public override void OnTriggerEnter(Collider other)
    {
        if (state != PlayerState.flying || willBeLanding || GM.Instance.gameState != GameState.Game) return;
        bool wall = false;
        if (other.Get<Obstacle>() is { } obstacle)
        {
            if (PVPManager.HasRaceBuff(PVPBuff.TransferGate)) return;
            // Strength must be greater, not equal: 1 breaks 0 but not 1. Edges are excluded, so
            // even Invincible cannot smash them.
            if (Smashes(obstacle) && obstacle is { isLevelEdge: false, isFallEdge: false, isCenterEdge: false, jumpingPlayerDoesntCollide: false })
            {
                Smash(obstacle);
                return;
            }
            if (obstacle.isFallEdge || obstacle.jumpingPlayerDoesntCollide) return;
            wall = obstacle.isLevelEdge;
            // Reverses the way ahead and keeps the sideways part: 30 degrees becomes 150.
            if (wall) Object.Euler = Object.Euler with { Y = 180 - Object.Euler.Y };
        }
        else if (other.Object.Layer != Layers.Obstacle) return;
        IsStoppedBy(other.Object, () => JumpingCrash(hitGround: false, wall, HitBy(other.Object)));
    }

    bool Smashes(Obstacle obstacle) => obstacle.smashStrength < smashStrength || PVPManager.HasRaceBuff(PVPBuff.Invincible);

    void Smash(Obstacle obstacle)
    {
        // Touching it again counts no second deed, and the caller still returns before the crash.
        if (obstacle.smashed) return;
        lastObstacleSmashed = obstacle;
        Deeds.SmashedAnObstacle();
        obstacle.DestroyObstacle();
    }

    public override void OnTriggerExit(Collider other)
    {
        if (state is not (PlayerState.flying or PlayerState.landing) || GM.Instance.gameState != GameState.Game) return;
        if (other.Object.Layer != Layers.TrickZone) return;
        // This may become null, but the jump counts anyway.
        lastObstacleJumped = other.Object.Parent?.Get<Obstacle>();
        Deeds.JumpedOverAnObstacle();
    }
}
