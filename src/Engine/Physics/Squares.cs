using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>A range of squares on the ground. Both ends belong to it.</summary>
readonly record struct Area(int Left, int Right, int Near, int Far)
{
    public static readonly Area None = new(0, -1, 0, -1);
}

interface IVisitor
{
    void Visit(Collider collider);
}

/// <summary>
/// A spatial hash: sorts all colliders by the squares of ground that they stand on. The squares repeat endlessly, so the world has no border. Colliders that
/// have moved are sorted anew just before the next query.
/// </summary>
static class Squares
{
    const float Metres = 6;
    const int Across = 16, Along = 64;

    /// <summary>Colliders that cover more squares than this, such as the ground itself, are kept in a list that every query reads.</summary>
    const int Most = 64;

    // Each square begins with room for a passing herd, so that nothing is allocated during a ride.
    const int Room = 24;

    static readonly Square[] squares = [.. Enumerable.Range(0, Across * Along).Select(_ => new Square(Room))];
    static readonly List<Collider> moved = [];
    static Square wide = new(Room);
    static int question;

    public static void Moved(Collider collider)
    {
        if (collider.IsWaiting) return;
        collider.IsWaiting = true;
        moved.Add(collider);
    }

    public static void Remove(Collider collider) => Put(collider, Area.None);

    /// <summary>Shows the visitor each collider near this box once.</summary>
    public static void Visit<T>(ref T visitor, Vector3 min, Vector3 max, Layers layers) where T : struct, IVisitor
    {
        if (moved.Count > 0) Settle();
        question++;
        var asking = Square.Asking(min, max);
        var under = Under(min, max);
        for (int z = under.Near; z <= under.Far; z++)
            for (int x = under.Left; x <= under.Right; x++)
                At(x, z).Visit(ref visitor, asking, layers, question);
        wide.Visit(ref visitor, asking, layers, question);
    }

    public static void Settle()
    {
        foreach (var collider in CollectionsMarshal.AsSpan(moved))
        {
            collider.IsWaiting = false;
            if (!collider.Running) continue;
            collider.Solid.Follow(collider);
            var area = collider.Solid.Exists && !collider.OnlyFeels ? Under(collider.Solid.Min, collider.Solid.Max) : Area.None;
            if (area == collider.Area) Renew(collider);
            else Put(collider, area);
        }
        moved.Clear();
    }

    static ref Square At(int x, int z) => ref squares[(z & Along - 1) * Across + (x & Across - 1)];

    static Area Under(Vector3 min, Vector3 max)
    {
        var ends = Vector128.ConvertToInt32(Vector128.Floor(Vector128.Create(min.X, max.X, min.Z, max.Z) * (1 / Metres)));
        int left = ends[0], right = ends[1], near = ends[2], far = ends[3];
        // Farther away the same squares repeat, so each is visited only once.
        return new(left, Math.Min(right, left + Across - 1), near, Math.Min(far, near + Along - 1));
    }

    static void Renew(Collider collider)
    {
        var area = collider.Area;
        if (IsWide(area)) wide.Renew(collider);
        else
            for (int z = area.Near; z <= area.Far; z++)
                for (int x = area.Left; x <= area.Right; x++) At(x, z).Renew(collider);
    }

    static void Put(Collider collider, Area to)
    {
        var from = collider.Area;
        collider.Area = to;
        if (IsWide(from)) wide.Remove(collider);
        else
            for (int z = from.Near; z <= from.Far; z++)
                for (int x = from.Left; x <= from.Right; x++) At(x, z).Remove(collider);
        if (IsWide(to)) wide.Add(collider);
        else
            for (int z = to.Near; z <= to.Far; z++)
                for (int x = to.Left; x <= to.Right; x++) At(x, z).Add(collider);
    }

    static bool IsWide(Area area) => (area.Right - area.Left + 1) * (area.Far - area.Near + 1) > Most;
}
