namespace Trovano;

public sealed class OxygenManager : Singleton<OxygenManager>
{
    public void OnGameTransition() { }
    public void OnZooTransition() { }
}
