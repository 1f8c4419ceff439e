namespace Trovano;

public sealed class AnimalInfoViewer : Component
{
    public void CloseLevelInfo() { }
    public void Hide() => Object.On = false;
    public void SwitchActionButton(ActionButtonType buttonType) { }
}
