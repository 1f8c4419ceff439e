namespace Trovano;

public sealed class UnlockMapManager
{
    /// <summary>True would cancel every upgrade of an airship.</summary>
    public static bool CheckShowPrompt() => false;
}
