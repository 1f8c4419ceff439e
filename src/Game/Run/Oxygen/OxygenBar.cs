namespace Trovano;

public sealed class OxygenBar : Component
{
    public void Enable() => Object.On = true;
    public void Disable() => Object.On = false;
}
