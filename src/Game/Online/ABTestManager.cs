namespace Trovano;

public sealed class ABTestManager : Singleton<ABTestManager>
{
    public void SetABTestGroup() { }
}
