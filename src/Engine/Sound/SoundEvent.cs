namespace Engine;

/// <summary>What the bank knows of one event.</summary>
sealed class SoundEvent(string name, float seconds, bool loops)
{
    public string Name { get; } = name;

    /// <summary>From the post until nothing is heard any more; a loop goes on until it is stopped.</summary>
    public float Seconds { get; } = seconds;

    public bool Loops { get; } = loops;
}
