namespace Trovano;

public sealed class AnimalInfoViewer : Component
{
    public void Hide() => Object.On = false;
}
