namespace Trovano;

/// <summary>Plays the run of a scene with the bot's finger, and as early in the frame: a frame later it swings from side to side.</summary>
[Order(-1000)]
sealed class PlayingFinger : Component
{
    readonly RidingFinger finger = new();

    /// <summary>Never jumps off.</summary>
    public bool staysOn { get => finger.StaysOn; set => finger.StaysOn = value; }

    public override void OnUpdate() => finger.Move();
}
