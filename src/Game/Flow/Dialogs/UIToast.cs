namespace Trovano;

public sealed class UIToast : Component
{
    public static void ShowToast(string text, float seconds = 1.5f, Colour? boardColour = null, Colour? maskColour = null) { }
}
