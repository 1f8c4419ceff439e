namespace Trovano;

/// <summary>Something to collide with. It glows while it is touched.</summary>
public sealed class CollisionTest : Component
{
    public override void OnTriggerEnter(Collider other) => Get<MeshRenderer>()?.Glow = new(0.5f, 0.2f, 0);
    public override void OnTriggerExit(Collider other) => Get<MeshRenderer>()?.Glow = Colour.Black;
}

/// <summary>Moves its object with the arrow keys.</summary>
public sealed class CollisionTestMover : Component
{
    /// <summary>The movement in a second, in metres.</summary>
    public Vector3 defaultVec3 = new(5, 0, 0);

    public override void OnUpdate()
    {
        if (Input.KeyHeld(Key.Left)) Position -= defaultVec3 * Time.Step;
        if (Input.KeyHeld(Key.Right)) Position += defaultVec3 * Time.Step;
    }
}
