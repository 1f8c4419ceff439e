namespace Engine;

/// <summary>
/// Makes all colliders below this object one body, so that they never trigger each other: an animal does not run into its own jaws. Its rider has a
/// body of his own.
/// </summary>
public sealed class Body : Component { }
