namespace Trovano;

/// <summary>All hats of the collection, page by page.</summary>
sealed class HatScenes : LineUpScenes
{
    const int OnAPage = 24;

    static string[] Pages => [.. Hats.Chunk(OnAPage).Select(static page => page[0].Name)];

    [Scene(ForEach = nameof(Pages))]
    void From(string first) => LineUp(Hats.SkipWhile(hat => hat.Name != first).Take(OnAPage).Select(static (hat, i) => Rider(hat, look: i, male: i % 3 == 1)));

    /// <summary>The same hats twice: the upper ones as their owners see them, the lower ones as players who do not have them yet.</summary>
    [Scene]
    void OwnedAndLocked()
    {
        HatEntry[] lively = [.. Hats.Where(static hat => hat.Particles != "").DistinctBy(static hat => hat.Particles)];
        LineUp(((bool[])[true, false]).SelectMany(owned => lively.Select((hat, i) => Rider(hat, look: i, owned: owned))));
        Seconds = 2;
    }
}
