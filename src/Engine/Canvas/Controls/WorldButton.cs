namespace Engine;

/// <summary>
/// Lets keys press something in the world like a button. It is a child of the area that takes touches there. Fingers use that
/// area as before, and a key acts like a touch in the middle of this object.
/// </summary>
public class WorldButton : Selectable;
