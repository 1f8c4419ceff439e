namespace Trovano;

public sealed class TutorialTextBox : Component
{
    public void ShowTextBox(string key, bool showBacking) { }
    public void HideTextBox(string key, string? nextTextBoxToOpen = null) { }
}
