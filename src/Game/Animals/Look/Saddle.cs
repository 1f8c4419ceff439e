namespace Trovano;

/// <summary>The cloth that marks the player's mount among a hundred others. It is on while somebody rides.</summary>
public sealed class Saddle : Component
{
    public GameObject? Cloth;

    public void Show(bool on)
    {
        if (Cloth.Alive && Cloth.On != on) Cloth.On = on;
    }
}
