namespace Trovano;

public sealed class TraderManagerUI : Singleton<TraderManagerUI>
{
    public void Show() { }
    public void Hide() { }
}
