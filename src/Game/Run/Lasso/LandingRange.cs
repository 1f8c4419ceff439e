namespace Trovano;

public sealed class LandingRange : Component
{
    public int GetLandingCount() => 0;
}
