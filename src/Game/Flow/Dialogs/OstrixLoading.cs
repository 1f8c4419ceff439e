namespace Trovano;

public sealed class OstrixLoading : Component
{
    public static bool IsLoading => false;

    public static void ShowLoading(float displayTime) { }
    public static void HideLoading() { }
}
