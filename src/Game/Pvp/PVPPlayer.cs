namespace Trovano;

/// <summary>A rival of a race, as its recording moves it.</summary>
public sealed class PVPPlayer : Component
{
    public PlayerState state;
}
