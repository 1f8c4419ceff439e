namespace Engine;

/// <summary>The flat faces of one solid, before it is placed. Faces of a closed solid may wind either way.</summary>
public sealed class Facets
{
    internal readonly List<Facet> All = [];

    public void Add(int slot, params ReadOnlySpan<Vector3> corners) => All.Add(new(corners.ToArray(), null, slot, 1));

    public void AddShaded(int slot, float shade, params ReadOnlySpan<Vector3> corners) => All.Add(new(corners.ToArray(), null, slot, shade));

    /// <summary>With coordinates on the surface, so that marks can be put there.</summary>
    internal void AddMapped(int slot, float shade, Vector3[] corners, Vector2[] coordinates) => All.Add(new(corners, coordinates, slot, shade));
}

readonly record struct Facet(Vector3[] Corners, Vector2[]? Coordinates, int Slot, float Shade);
