namespace Trovano;

/// <summary>A cloth that marks the player's steed in the herd. It is only shown during a ride.</summary>
public sealed class Saddle : Component
{
    public GameObject? Cloth;

    public void Show(bool on)
    {
        if (Cloth.Alive && Cloth.On != on) Cloth.On = on;
    }
}
