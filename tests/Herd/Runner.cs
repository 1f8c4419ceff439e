/// <summary>
/// Sways along Z, turns its joints and casts rays at every update, then reads the joints' places;
/// all runners add to the same two static counters.
/// </summary>
sealed class Runner : Component
{
    public const int Rays = 6;
    public static long Seen, Met;

    /// <summary>
    /// Six directions around +Z, 0.4 radians apart, from -1 to 1.
    /// </summary>
    static readonly Vector3[] ways = [.. Enumerable.Range(0, Rays).Select(i => new Vector3(MathF.Sin((i - 2.5f) * 0.4f), 0, MathF.Cos((i - 2.5f) * 0.4f)))];

    public GameObject[] Joints = [];
    float age;

    public override void OnUpdate()
    {
        age += Time.Step;
        Position += new Vector3(0, 0, MathF.Sin(age) * Time.Step);
        // Joint 0 keeps its rotation; an empty array would throw here.
        foreach (var joint in Joints.AsSpan(1)) joint.LocalRotation = new(0, MathF.Sin(age) * 0.2f, 0, 0.98f);
        foreach (var way in ways)
            if (Physics.Ray(Position, way, 6, Layers.Obstacle) is not null) Seen++;
    }

    // The renderer asks each joint for its place, and without a picture nobody would.
    public override void OnAfterUpdate()
    {
        foreach (var joint in Joints) _ = joint.World;
    }

    public override void OnTriggerEnter(Collider other) => Met++;
}
