namespace Trovano;

/// <summary>A thing on the deck that can be pressed like a button.</summary>
public sealed class ObjectButton : Component
{
    public readonly ClickList Click = new();

    public void InvokeOnClicked() => Click.Invoke();
}
