using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A collider that is being touched. The contact ends when that collider is switched off, even if it is switched on again.</summary>
readonly record struct Meeting(Collider Other, int Life)
{
    public bool Holds => Other.Running && Other.Life == Life;
}

/// <summary>
/// Calls the trigger hooks of components when something enters, stays in or leaves a collider of their object. One of the two colliders has to be a
/// trigger. Objects without such hooks are skipped.
/// </summary>
static class Triggers
{
    static readonly List<Meeting> before = new(256);
    static int step;

    public static void Step()
    {
        step++;
        Squares.Settle();
        Kind.CallTriggered(static listener => Feel(listener.Object));
    }

    static void Feel(GameObject o)
    {
        for (int i = 0; i < o.components.Length; i++)
            if (o.components[i] is Collider { Running: true } collider && collider.LastFelt != step) Feel(collider);
    }

    static void Feel(Collider collider)
    {
        if (collider.LastFelt != step - 1) collider.Touching.Clear();
        collider.LastFelt = step;
        before.Clear();
        before.AddRange(CollectionsMarshal.AsSpan(collider.Touching));
        collider.Touching.Clear();
        if (collider.Solid.Exists)
        {
            var touching = new Touched { Collider = collider };
            Squares.Visit(ref touching, collider.Solid.Min, collider.Solid.Max, collider.Feels);
        }
        if (before.Count + collider.Touching.Count == 0) return;

        // A hook may switch off or destroy one of the two. Then no further hook is called for this pair.
        int life = collider.Life;
        for (int i = 0; i < collider.Touching.Count; i++)
        {
            var touch = collider.Touching[i];
            if (!touch.Holds) continue;
            if (before.Contains(touch)) Tell(collider, touch.Other, static (c, other) => c.OnTriggerStay(other));
            else Tell(collider, touch.Other, static (c, other) => c.OnTriggerEnter(other));
        }
        for (int i = 0; i < before.Count && collider.Running && collider.Life == life; i++)
            if (before[i].Holds && !collider.Touching.Contains(before[i])) Tell(collider, before[i].Other, static (c, other) => c.OnTriggerExit(other));
    }

    static void Tell(Collider collider, Collider other, Action<Component, Collider> hook)
    {
        var o = collider.Object;
        for (int i = 0; i < o.components.Length; i++)
        {
            if (o.components[i] is not { Running: true, Kind.Triggers: true } listener) continue;
            try { hook(listener, other); }
            catch (Exception error) { Log.Error($"{listener.GetType().Name} on {collider.Object}, touching {other.Object}", error); }
        }
    }

    struct Touched : IVisitor
    {
        public Collider Collider;

        public readonly void Visit(Collider other)
        {
            if ((Collider.IsTrigger || other.IsTrigger) && other.Body != Collider.Body && Collider.Solid.Overlaps(other.Solid))
                Collider.Touching.Add(new(other, other.Life));
        }
    }
}
