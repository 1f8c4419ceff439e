namespace Trovano;

/// <summary>A spot on a decoration of the airship that can be tapped.</summary>
public sealed class DecorationSelect : Component
{
    public void Selected() { }
}
