namespace Trovano;

/// <summary>One kind of coin in a burst.</summary>
public sealed class CurrencyEffectDef(Particles particle, int value) : ICopied
{
    public Particles particle { get; } = particle;

    /// <summary>How many coins one of them stands for.</summary>
    public int value { get; } = value;

    /// <summary>The speed on the template. With a fast rider the coins fly farther.</summary>
    public float defaultStartSpeed;

    public object CopyFor(Func<Node, Node> led) => new CurrencyEffectDef((Particles)led(particle), value);
}
