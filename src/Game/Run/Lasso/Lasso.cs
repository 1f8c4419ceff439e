namespace Trovano;

/// <summary>The ring of the lasso's reach lies on the ground, however high the rider flies.</summary>
[Order(66)]
public sealed class Lasso : Component
{
    public GameObject? rope;

    public override void OnAfterUpdate() => Position = Position with { Y = 0 };
}
