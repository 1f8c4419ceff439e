namespace Engine;

/// <summary>
/// Finds colliders in the world, triggers included. The results take into account what was created, moved or switched on or off on the line before. A
/// list for results is emptied first.
/// </summary>
public static class Physics
{
    /// <summary>The nearest collider that a ray hits. One in which the ray begins is left out.</summary>
    public static Hit? Ray(Vector3 from, Vector3 way, float length, Layers layers = Layers.All) => Ball(from, 0, way, length, layers);

    /// <summary>All colliders that a ray hits, the nearest first.</summary>
    public static void RayAll(Vector3 from, Vector3 way, float length, List<Hit> into, Layers layers = Layers.All) =>
        BallAll(from, 0, way, length, into, layers);

    /// <summary>A sphere cast: the first collider that a flying ball touches.</summary>
    public static Hit? Ball(Vector3 from, float radius, Vector3 way, float length, Layers layers = Layers.All)
    {
        var flight = new Flight(from, radius, way, length);
        var first = new First { Flight = flight };
        Squares.Visit(ref first, flight.Min, flight.Max, layers);
        return first.Hit;
    }

    public static void BallAll(Vector3 from, float radius, Vector3 way, float length, List<Hit> into, Layers layers = Layers.All)
    {
        into.Clear();
        var flight = new Flight(from, radius, way, length);
        var every = new Every { Flight = flight, Hits = into };
        Squares.Visit(ref every, flight.Min, flight.Max, layers);
        into.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
    }

    public static void OverlapBall(Vector3 centre, float radius, List<Collider> into, Layers layers = Layers.All) =>
        Overlap(Solid.Ball(centre, radius), into, layers);

    /// <summary>All colliders that touch a box parallel to the world's axes.</summary>
    public static void OverlapBox(Vector3 centre, Vector3 halfSize, List<Collider> into, Layers layers = Layers.All) =>
        Overlap(Solid.Box(centre, halfSize), into, layers);

    /// <summary>All colliders that are nearer than the radius to the line between two points.</summary>
    public static void OverlapCapsule(Vector3 a, Vector3 b, float radius, List<Collider> into, Layers layers = Layers.All) =>
        Overlap(Solid.Capsule(a, b, radius), into, layers);

    static void Overlap(in Solid solid, List<Collider> into, Layers layers)
    {
        into.Clear();
        var inside = new Inside { Solid = solid, Found = into };
        Squares.Visit(ref inside, solid.Min, solid.Max, layers);
    }

    struct First : IVisitor
    {
        public Flight Flight;
        public Hit? Hit;

        public void Visit(Collider collider)
        {
            if (!Flight.Meets(collider, out var hit)) return;
            Hit = hit;
            Flight.Length = hit.Distance;
        }
    }

    struct Every : IVisitor
    {
        public Flight Flight;
        public List<Hit> Hits;

        public readonly void Visit(Collider collider)
        {
            if (Flight.Meets(collider, out var hit)) Hits.Add(hit);
        }
    }

    struct Inside : IVisitor
    {
        public Solid Solid;
        public List<Collider> Found;

        public readonly void Visit(Collider collider)
        {
            if (collider.Solid.Overlaps(Solid)) Found.Add(collider);
        }
    }
}
