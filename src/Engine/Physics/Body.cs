namespace Engine;

/// <summary>
/// All colliders below this object belong to one body, so they never trigger each other: an animal does not run into
/// its own jaws. The rider on its back is a body of his own.
/// </summary>
public sealed class Body : Component { }
