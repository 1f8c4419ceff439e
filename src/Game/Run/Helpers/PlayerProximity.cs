namespace Trovano;

public sealed class PlayerProximity : Singleton<PlayerProximity>
{
    public void Retry() { }
}
