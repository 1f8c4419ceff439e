namespace Trovano;

/// <summary>The costume part of a festival on an animal.</summary>
public sealed class SpecialEventAttach : Component
{
    public void Refresh() { }
    public void Dispear() { }
}
