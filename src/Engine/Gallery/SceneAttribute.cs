namespace Engine;

/// <summary>
/// Marks a method of a <see cref="Scenes"/> class that shows one animal, screen, place or effect alone. It stands in the
/// browser, gets its picture taken, and runs as a test.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SceneAttribute : Attribute
{
    /// <summary>
    /// One scene for each name that this static property of the class lists; the method is given the name. So each new file
    /// brings its own scene.
    /// </summary>
    public string? ForEach { get; init; }
}
