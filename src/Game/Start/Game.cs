namespace Trovano;

/// <summary>Starts the game. One process plays one game at a time: starting another one forgets the first.</summary>
public static class Game
{
    /// <summary>Reads the files that the start will need on another thread.</summary>
    public static void ReadAhead()
    {
        string shipped = PublisherLink.ShippedFolder;
        Headstart.Begin(() => Publisher.LocalPublisher.ReadAhead(shipped));
    }

    public static void Start(GameOptions options)
    {
        Files.Open(options.Save);
        if (options.IsThatDay) Loop.Reset(options.Calendar, options.LocalOffset);
        else ComputersClock.Begin(options.Calendar, options.LocalOffset);
#pragma warning disable RS0030 // The first seed has to be random.
        World.Seed(options.Seed ?? (ulong)Random.Shared.NextInt64());
#pragma warning restore RS0030
        (PublisherLink.Channel, PublisherLink.ServerFolder) = (options.Channel, options.Server);
        if (options.Lesson) TutorialController.Teach();
        if (options.Start is { } start) PreparedSaves.Begin(start);
        // After the prepared save, because the publisher keeps the link, and remembers the player's day at its first use.
        if (options.Link is { } link) OstrixSDKManager.Leave(link);
        if (Resources.Build("Scenes/" + options.Scene) is { } scene) Scene.Open(options.Scene, scene);
        else Log.Error($"There is no scene \"{options.Scene}\"");
        if (options.World is { } world) StraightRide.To(world, options.Steed);
    }
}
