namespace Engine;

/// <summary>A movement: it sets the pose for any time since it began.</summary>
public sealed class Clip(string name, float length, bool loops = false) : IShared
{
    public string Name => name;
    public float Length => length;
    public bool Loops => loops;

    /// <summary>Sets the pose. It is given the animator, the seconds into the clip, and the clip's weight from 0 to 1 while two clips blend.</summary>
    public Action<Animator, float, float>? Pose;

    public ClipEvent[] Events = [];
}

/// <summary>Calls a method of the components on the animator's object when the clip reaches this time.</summary>
public readonly record struct ClipEvent(float Seconds, string Method, object? Value = null);
