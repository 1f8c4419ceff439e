namespace Engine;

/// <summary>A movement, as a function of the time since it began.</summary>
public sealed class Clip(string name, float length, bool loops = false) : IShared
{
    public string Name => name;
    public float Length => length;
    public bool Loops => loops;

    /// <summary>Sets the pose: the animator, the seconds into the clip, and the clip's share while two blend.</summary>
    public Action<Animator, float, float>? Pose;

    public ClipEvent[] Events = [];
}

/// <summary>Calls a method of the components beside the animator when the clip passes its time.</summary>
public readonly record struct ClipEvent(float Seconds, string Method, object? Value = null);
