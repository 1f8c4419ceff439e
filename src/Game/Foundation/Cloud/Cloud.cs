namespace Trovano;

/// <summary>Access to the saved game: call <c>Cloud.Provider.Storage.Save()</c> after a change that matters.</summary>
public static class Cloud
{
    public static ICloudProvider Provider => CloudProvider.Instance;

    /// <summary>
    /// Ends when everything that was saved in this frame has reached the disk. Tell a store or server only after this that the player has received
    /// something: it then forgets the debt, and a power cut must not lose the goods.
    /// </summary>
    public static Steps Kept()
    {
        // The document is written at the end of the frame.
        yield return Waits.NextFrame;
        yield return Waits.NextFrame;
        Files.Flush();
        // While the disk is full nothing is written. The game tries again and again, so this may wait for as long as it runs.
        while (Files.AreFailing) yield return Waits.RealSeconds(1);
    }
}
