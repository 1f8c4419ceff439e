namespace Trovano;

public sealed class AOTDManagerUI : Singleton<AOTDManagerUI>
{
    public void Show() { }
    public void Hide() { }
}
