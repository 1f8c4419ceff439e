namespace Engine;

/// <summary>What only a real desktop can do. The window provides it; without a window links and notes go nowhere.</summary>
public interface IComputer
{
    string Clipboard { get; set; }

    /// <summary>Opens a link in the player's browser, or a file in the program that he has for such files. False if there is no such program.</summary>
    bool Open(Uri link);

    /// <summary>Shows a short note at the edge of the desktop, even while the game is out of sight.</summary>
    void Notify(string title, string text);
}
