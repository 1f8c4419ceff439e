namespace Trovano;

/// <summary>Only keeps the ring of the reach on the ground, however high the rider flies. <see cref="LandingRange"/> reaches, and <see cref="Rope"/> is thrown.</summary>
[Order(66)]
public sealed class Lasso : Component
{
    public GameObject? rope;

    public override void OnAfterUpdate() => Position = Position with { Y = 0 };
}
