namespace Trovano;

/// <summary>One kind of coin that flies out of a burst.</summary>
public sealed class CurrencyEffectDef(Particles particle, int value) : ICopied
{
    public Particles particle { get; } = particle;

    /// <summary>Coins that one of them stands for.</summary>
    public int value { get; } = value;

    /// <summary>As it stands on the template; a fast rider throws them farther.</summary>
    public float defaultStartSpeed;

    public object CopyFor(Func<Node, Node> led) => new CurrencyEffectDef((Particles)led(particle), value);
}
