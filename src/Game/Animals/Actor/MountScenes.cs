namespace Trovano;

/// <summary>The animals of the savannah with a rider. Each step brings them into the next mood.</summary>
sealed class MountScenes : RideScenes
{
    static string[] Savannah => ["horse", "buffalo", "zebra", "elephant", "ostrich", "giraffe", "vulture", "lion", "alligator"];

    [Scene(ForEach = nameof(Savannah))]
    void Mount(string species)
    {
        Ride(2.5f, () => SitOn(species + "0"));
        Step("warn", static () => Hurry(stage: 0));
        Step("go wild", static () => Hurry(stage: 1));
        Step("get angry", static () => Hurry(stage: 2));
    }

    static void Hurry(int stage)
    {
        if (Player.Instance.steed is { } steed && steed.angerStage <= stage) steed.angerTimer = 0;
    }
}
