/*
 * Pushes a trigger box along in front of the rider and keeps a running count from what enters and
 * leaves it, which OnStart and Retry set back to 0.
 */
namespace Trovano;

/// <summary>Counts the animals just ahead of the rider.</summary>
public sealed class PlayerProximity : Singleton<PlayerProximity>
{
    public int animalsNearPlayer;
    public Player? player;
    public Vector3 playerOffset = new(0, 0, 10);

    /// <summary>
    /// The box is 8 long around a point 10 ahead, so it reaches from 6 to 14 in front of the rider.
    /// </summary>
    [Template("Scene/PlayerProximity")]
    static GameObject Build() => new GameObject("PlayerProximity").And<PlayerProximity>()
        .And<Collider>(static c => (c.Size, c.Centre, c.IsTrigger) = (new(6, 4, 8), new(0, 2, 0), true));

    public override void OnStart()
    {
        animalsNearPlayer = 0;
        player = Player.Instance;
    }

    public override void OnUpdate()
    {
        if (player is { IsUnderWay: true } rider) Position = rider.Position + playerOffset;
    }

    public override void OnTriggerEnter(Collider other) => animalsNearPlayer += other.Object.Name == "frontCollider" ? -1 : 1;
    public override void OnTriggerExit(Collider other) => animalsNearPlayer--;

    public void Retry() => animalsNearPlayer = 0;
}
