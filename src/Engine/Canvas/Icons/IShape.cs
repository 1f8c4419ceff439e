namespace Engine;

/// <summary>A shape on the icon grid, known by how far each point is from its edge; inside is negative.</summary>
interface IShape
{
    float Distance(Vector2 point);
}
