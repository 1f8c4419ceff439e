namespace Engine;

/// <summary>The flat faces of a solid, before it is placed. In a closed solid their corners may run in either direction.</summary>
public sealed class Facets
{
    internal readonly List<Facet> All = [];

    public void Add(int slot, params ReadOnlySpan<Vector3> corners) => All.Add(new(corners.ToArray(), null, slot, 1));

    public void AddShaded(int slot, float shade, params ReadOnlySpan<Vector3> corners) => All.Add(new(corners.ToArray(), null, slot, shade));

    /// <summary>Adds a face with coordinates on the surface, so that marks can be painted on it.</summary>
    internal void AddMapped(int slot, float shade, Vector3[] corners, Vector2[] coordinates) => All.Add(new(corners, coordinates, slot, shade));
}

readonly record struct Facet(Vector3[] Corners, Vector2[]? Coordinates, int Slot, float Shade);
