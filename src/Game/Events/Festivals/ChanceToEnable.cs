namespace Trovano;

/// <summary>A sleigh that some animals pull in winter.</summary>
public sealed class ChanceToEnable : Component
{
    public bool wasEnabled, captured, forceEnabled;
    public int sleighType;

    public void Trigger() { }
}
