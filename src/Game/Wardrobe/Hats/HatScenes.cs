namespace Trovano;

/// <summary>The whole collection, page by page.</summary>
sealed class HatScenes : LineUpScenes
{
    const int Page = 24;

    [Scene] void HatsFirstPage() => Shelf(0);
    [Scene] void HatsSecondPage() => Shelf(1);
    [Scene] void HatsThirdPage() => Shelf(2);
    [Scene] void HatsFourthPage() => Shelf(3);
    [Scene] void HatsFifthPage() => Shelf(4);
    [Scene] void HatsSixthPage() => Shelf(5);
    [Scene] void HatsSeventhPage() => Shelf(6);
    [Scene] void HatsEighthPage() => Shelf(7);
    [Scene] void HatsNinthPage() => Shelf(8);
    [Scene] void HatsTenthPage() => Shelf(9);
    [Scene] void HatsEleventhPage() => Shelf(10);
    [Scene] void HatsTwelfthPage() => Shelf(11);
    [Scene] void HatsThirteenthPage() => Shelf(12);
    [Scene] void HatsFourteenthPage() => Shelf(13);

    /// <summary>Above as their owners see them, below as those do who have yet to win them.</summary>
    [Scene]
    void OwnedAndLocked()
    {
        HatEntry[] lively = [.. Hats.Where(static hat => hat.Particles != "").DistinctBy(static hat => hat.Particles)];
        LineUp(((bool[])[true, false]).SelectMany(owned => lively.Select((hat, i) => Rider(hat, look: i, owned: owned))));
        Seconds = 2;
    }

    void Shelf(int page) => LineUp(Hats.Skip(page * Page).Take(Page).Select(static (hat, i) => Rider(hat, look: i, male: i % 3 == 1)));
}
