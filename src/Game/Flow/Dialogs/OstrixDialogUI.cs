namespace Trovano;

public sealed class OstrixDialogUI : Component
{
    public static bool HasAnyDialog() => false;
    public static void ShowDialog(string title, string message, Action<int>? callback, params string[] buttons) { }
}
