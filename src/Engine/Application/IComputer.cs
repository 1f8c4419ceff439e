namespace Engine;

/// <summary>What only a real desktop can do. A window brings one along; without it nothing leaves the game.</summary>
public interface IComputer
{
    string Clipboard { get; set; }

    /// <summary>In the player's own browser.</summary>
    void Open(Uri link);

    /// <summary>A short note at the edge of the desktop, also while the game is out of sight.</summary>
    void Notify(string title, string text);
}
