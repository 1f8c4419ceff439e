namespace Trovano;

public sealed class Rope : Component
{
    public void SwitchOffRope() { }
    public void ResetRope() { }
}
