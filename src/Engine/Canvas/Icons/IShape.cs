namespace Engine;

/// <summary>A shape on the icon grid, described by the distance of each point from its edge. Inside it is negative.</summary>
interface IShape
{
    float Distance(Vector2 point);
}
