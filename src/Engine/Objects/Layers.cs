namespace Engine;

/// <summary>
/// What an object counts as. Physics queries search only some layers, and cameras draw only some. `Player`, `Effects` and `UI` are only for cameras
/// and are never found by a query.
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
    All = ~0,
}
