namespace Trovano;

public sealed class PowderButton : Component
{
    public void Disable() => Object.On = false;
    public void Init(bool isRetry) { }
}
