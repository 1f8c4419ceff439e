namespace Engine;

/// <summary>
/// Marks a method of a <see cref="Scenes"/> class that shows one animal, screen, place or effect alone. The scene appears in the browser, can be
/// photographed, and runs as a test.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SceneAttribute : Attribute
{
    /// <summary>
    /// The name of a static property of the class that lists names. There is one scene for each of them, and the method gets the name. So every new
    /// content file has its scene by itself.
    /// </summary>
    public string? ForEach { get; init; }
}
