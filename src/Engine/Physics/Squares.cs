using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The squares of the ground under something, both ends included.</summary>
readonly record struct Area(int Left, int Right, int Near, int Far)
{
    public static readonly Area None = new(0, -1, 0, -1);
}

interface IVisitor
{
    void Visit(Collider collider);
}

/// <summary>
/// All colliders by the squares of the ground they stand on. The squares repeat without end, so the world has no border.
/// Whatever moved is put in its place just before the next question.
/// </summary>
static class Squares
{
    const float Metres = 6;
    const int Across = 16, Along = 64;

    /// <summary>Wider things, such as the ground itself, are asked every time instead.</summary>
    const int Most = 64;

    // With room for a herd that comes by, so that no frame has to make any.
    static readonly List<Collider>[] squares = [.. Enumerable.Range(0, Across * Along).Select(_ => new List<Collider>(24))];
    static readonly List<Collider> wide = [], moved = [];
    static int question;

    public static void Moved(Collider collider)
    {
        if (collider.IsWaiting) return;
        collider.IsWaiting = true;
        moved.Add(collider);
    }

    public static void Remove(Collider collider) => Put(collider, Area.None);

    /// <summary>Shows each collider that may touch this box once.</summary>
    public static void Visit<T>(ref T visitor, Vector3 min, Vector3 max, Layers layers) where T : struct, IVisitor
    {
        Settle();
        question++;
        var under = Under(min, max);
        for (int z = under.Near; z <= under.Far; z++)
            for (int x = under.Left; x <= under.Right; x++)
                Visit(ref visitor, Square(x, z), layers);
        Visit(ref visitor, wide, layers);
    }

    static void Visit<T>(ref T visitor, List<Collider> some, Layers layers) where T : struct, IVisitor
    {
        foreach (var collider in CollectionsMarshal.AsSpan(some))
        {
            if (collider.Seen == question || (collider.Object.Layer & layers) == 0) continue;
            collider.Seen = question;
            visitor.Visit(collider);
        }
    }

    public static void Settle()
    {
        foreach (var collider in CollectionsMarshal.AsSpan(moved))
        {
            collider.IsWaiting = false;
            if (!collider.Running) continue;
            collider.Solid = Solid.Of(collider);
            Put(collider, collider.Solid.Exists ? Under(collider.Solid.Min, collider.Solid.Max) : Area.None);
        }
        moved.Clear();
    }

    static List<Collider> Square(int x, int z) => squares[(z & Along - 1) * Across + (x & Across - 1)];

    static Area Under(Vector3 min, Vector3 max)
    {
        int left = (int)MathF.Floor(min.X / Metres), near = (int)MathF.Floor(min.Z / Metres);
        int right = (int)MathF.Floor(max.X / Metres), far = (int)MathF.Floor(max.Z / Metres);
        // Further on come the same squares again.
        return new(left, Math.Min(right, left + Across - 1), near, Math.Min(far, near + Along - 1));
    }

    static void Put(Collider collider, Area to)
    {
        var from = collider.Area;
        if (from == to) return;
        collider.Area = to;
        if (IsWide(from)) wide.Remove(collider);
        else
            for (int z = from.Near; z <= from.Far; z++)
                for (int x = from.Left; x <= from.Right; x++) Square(x, z).Remove(collider);
        if (IsWide(to)) wide.Add(collider);
        else
            for (int z = to.Near; z <= to.Far; z++)
                for (int x = to.Left; x <= to.Right; x++) Square(x, z).Add(collider);
    }

    static bool IsWide(Area area) => (area.Right - area.Left + 1) * (area.Far - area.Near + 1) > Most;
}
