namespace Engine;

/// <summary>
/// What an object counts as: queries look for some layers only, cameras draw some layers only.
/// `Player`, `Effects`, `UI` and `Mark` select what a camera draws and never meet a query.
/// </summary>
[Flags]
public enum Layers
{
    None = 0,
    Default = 1,
    Obstacle = 1 << 1,
    SideObstacle = 1 << 2,
    RaycastObstacle = 1 << 3,
    Animal = 1 << 4,
    Ground = 1 << 5,
    TrickZone = 1 << 6,
    Water = 1 << 7,
    Player = 1 << 8,
    Effects = 1 << 9,
    UI = 1 << 10,

    /// <summary>Stands in the world to tell the player something. No photo shows it.</summary>
    Mark = 1 << 11,
    All = ~0,
}
