namespace Trovano;

public sealed class AnimalInfoViewer : Component
{
    public void CloseLevelInfo() { }
    public void Show(InfoViewType viewType, ZooEnclosureSection? selectedEnclosure) { }
    public void Hide() { }
    public void SwitchActionButton(ActionButtonType buttonType) { }
}
