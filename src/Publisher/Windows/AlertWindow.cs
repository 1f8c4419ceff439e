namespace Publisher;

/// <summary>A question of the game that looks like a dialog of the phone. It has one to three buttons.</summary>
public sealed class AlertWindow(string title, string message, IReadOnlyList<string> buttons, Action<int> pressed) : Window
{
    public string Title => title;
    public string Message => message;
    public IReadOnlyList<string> Buttons => buttons;

    public void Press(int button)
    {
        if (Close()) pressed(button);
    }
}
