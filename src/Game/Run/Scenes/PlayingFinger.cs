namespace Trovano;

/// <summary>
/// Plays the ride of a scene with the bot's finger. It comes first in the frame, like a real finger: a frame later, and the rider would
/// swing from side to side.
/// </summary>
[Order(-1000)]
sealed class PlayingFinger : Component
{
    readonly RidingFinger finger = new();

    /// <summary>When set, the rider never jumps off.</summary>
    public bool staysOn { get => finger.StaysOn; set => finger.StaysOn = value; }

    public override void OnUpdate() => finger.Move();
}
