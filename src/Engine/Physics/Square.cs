using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>
/// Some colliders, and side by side the boxes around them. A question reads the boxes in a row, and looks at the few
/// colliders only whose box it touches.
/// </summary>
struct Square(int room)
{
    Vector256<float>[] boxes = new Vector256<float>[room];
    Collider[] colliders = new Collider[room];
    int count;

    /// <summary>
    /// Two boxes touch if each begins before the other ends. With the far corner of one and the near corner of the other
    /// negated, that is one comparison for all six sides.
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

    /// <summary>For one that has moved without leaving.</summary>
    public readonly void Renew(Collider collider) => boxes[PlaceOf(collider)] = BoxOf(collider.Solid);

    public void Remove(Collider collider)
    {
        int place = PlaceOf(collider);
        count--;
        Array.Copy(colliders, place + 1, colliders, place, count - place);
        Array.Copy(boxes, place + 1, boxes, place, count - place);
        colliders[count] = null!;
    }

    // From the end: what moves has come last.
    readonly int PlaceOf(Collider collider)
    {
        int place = count - 1;
        while (colliders[place] != collider) place--;
        return place;
    }

    /// <summary>Leaves out those that this question has seen in another square.</summary>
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
