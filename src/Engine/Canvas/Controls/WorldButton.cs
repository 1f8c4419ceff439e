namespace Engine;

/// <summary>
/// Something in the world that keys can press like a button. It lies on the part of the screen that hears the fingers there, and leaves
/// them to it: a key presses what a finger would touch in its middle.
/// </summary>
public class WorldButton : Selectable;
