namespace Engine;

/// <summary>
/// Marks a method of a <see cref="Scenes"/> class that shows one animal, screen, place or effect alone. It stands in the
/// browser, gets its picture taken, and runs as a test.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SceneAttribute : Attribute;
