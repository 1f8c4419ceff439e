/*
 * Chooses props cell by cell from each surface's plan and appends their meshes to the builder that
 * SurfaceMesh is filling.
 */
namespace Trovano;

/// <summary>Puts props onto the surfaces of a piece.</summary>
sealed class SurfaceProps(SurfaceMap map, Place place, MeshBuilder builder)
{
    public void Scatter(Func<SurfacePlan, bool> wanted)
    {
        for (int row = 0; row < map.Rows; row++)
            for (int column = 0; column < map.Columns; column++)
                if (map.Surface(row, column) is { } surface && wanted(surface)) Scatter(surface, row, column);
    }

    /// <summary>
    /// The surface is passed in, not looked up, because AddDepth hands over the drop for cells that
    /// may hold another surface or lie beside the drawing.
    /// </summary>
    public void Scatter(SurfacePlan surface, int row, int column)
    {
        if (surface.Props.Props is not { Length: > 0 } props || SurfaceMesh.Chance(row, column, 21) >= surface.Props.Chance) return;
        string prop = props[(row * 7 + column * 3) % props.Length];
        bool inLine = SceneryStore.Find(place, prop).KeepsTurn;
        // Props that keep their turn stand unrotated at the cell's centre, so those in
        // neighbouring cells line up.
        float across = inLine ? 0.5f : SurfaceMesh.Chance(row, column, 22), along = inLine ? 0.5f : SurfaceMesh.Chance(row, column, 23);
        var at = new Vector3(map.X(column) + PiecePlan.Width * across, surface.Height, SurfaceMap.Z(row) + PiecePlan.Length * along);
        // The turn comes before the move, so a prop spins about its own origin and not the
        // piece's.
        Put(prop, row * 5 + column, Matrix4x4.CreateRotationY(inLine ? 0 : SurfaceMesh.Chance(row, column, 24) * MathF.Tau) * Matrix4x4.CreateTranslation(at));
    }

    public void Put(string prop, int seed, Matrix4x4 where) => builder.Append(SceneryStore.Part(place, prop, seed, far: false, darkened: true), where);
}
