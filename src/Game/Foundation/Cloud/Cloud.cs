namespace Trovano;

/// <summary>The way to the saved game: <c>Cloud.Provider.Storage.Save()</c> after a change that matters.</summary>
public static class Cloud
{
    public static ICloudProvider Provider => CloudProvider.Instance;

    /// <summary>
    /// Ends when all that was saved in this frame has reached the disk. Only then may anyone outside be told that the player has it:
    /// whoever hears it earlier forgets a debt that can still be lost with the power.
    /// </summary>
    public static Steps Kept()
    {
        // The document is written after the frame.
        yield return Waits.NextFrame;
        yield return Waits.NextFrame;
        Files.Flush();
        // A full disk has nothing yet. It is tried again for as long as the game is on.
        while (Files.AreFailing) yield return Waits.RealSeconds(1);
    }
}
