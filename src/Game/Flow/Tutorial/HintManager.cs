namespace Trovano;

public sealed class HintManager : Singleton<HintManager>
{
    public string GetHint(string text) => "";
}
