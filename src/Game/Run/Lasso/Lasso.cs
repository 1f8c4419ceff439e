namespace Trovano;

/// <summary>
/// Keeps the ring that shows the lasso's reach on the ground, however high the rider flies. The reach itself is <see cref="LandingRange"/>,
/// and the rope that is thrown is <see cref="Rope"/>.
/// </summary>
[Order(66)]
public sealed class Lasso : Component
{
    public GameObject? rope;

    public override void OnAfterUpdate() => Position = Position with { Y = 0 };
}
