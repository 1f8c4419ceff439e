using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>
/// The colliders of one part of the ground, with the boxes round them in an array of their own. A query reads through the boxes and looks only at
/// those few colliders whose box it touches.
/// </summary>
struct Square(int room)
{
    Vector256<float>[] boxes = new Vector256<float>[room];
    Collider[] colliders = new Collider[room];
    int count;

    /// <summary>
    /// The box of a query, in a form that is quick to compare. Two boxes touch if each begins before the other ends. With one corner of each
    /// negated, all six sides are compared at once.
    /// </summary>
    public static Vector256<float> Asking(Vector3 min, Vector3 max) => Vector256.Create(max.AsVector128(), -min.AsVector128());

    static Vector256<float> BoxOf(in Solid solid) => Vector256.Create(solid.Min.AsVector128(), -solid.Max.AsVector128());

    public void Add(Collider collider)
    {
        if (count == colliders.Length)
        {
            Array.Resize(ref colliders, count * 2);
            Array.Resize(ref boxes, count * 2);
        }
        colliders[count] = collider;
        boxes[count++] = BoxOf(collider.Solid);
    }

    /// <summary>Updates the box of a collider that has moved within this square.</summary>
    public readonly void Renew(Collider collider) => boxes[PlaceOf(collider)] = BoxOf(collider.Solid);

    public void Remove(Collider collider)
    {
        int place = PlaceOf(collider);
        count--;
        Array.Copy(colliders, place + 1, colliders, place, count - place);
        Array.Copy(boxes, place + 1, boxes, place, count - place);
        colliders[count] = null!;
    }

    // Searches from the end, because colliders that move were added last.
    readonly int PlaceOf(Collider collider)
    {
        int place = count - 1;
        while (colliders[place] != collider) place--;
        return place;
    }

    /// <summary>Shows the visitor each collider that the query touches, except those that it has already seen in another square.</summary>
    public readonly void Visit<T>(ref T visitor, Vector256<float> asking, Layers layers, int question) where T : struct, IVisitor
    {
        var some = boxes.AsSpan(0, count);
        for (int i = 0; i < some.Length; i++)
        {
            if (!Vector256.LessThanOrEqualAll(some[i], asking)) continue;
            var collider = colliders[i];
            if (collider.Seen == question || (collider.Object.Layer & layers) == 0) continue;
            collider.Seen = question;
            visitor.Visit(collider);
        }
    }
}
