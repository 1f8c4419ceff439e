namespace Trovano;

/// <summary>The button on the picture of a world that is for sale. It shows a film of that world.</summary>
public sealed class UnlockAreaDeepLinkVideoBtnController : Component
{
    readonly GameWindow film = new(nameof(Trailer));

    public Area area;

    public void OpenDeepLinkVideo()
    {
        if (FilmPlot.Of(area) is not { } plot) return;
        MapDiscountManager.Instance.SetWantMapName(area);
        MapDiscountManager.Instance.IsPlayKTVideo = true;
        film.Open<Trailer>()?.Play(plot, "shopWorlds");
        Report.Event(SwrvePreloadKey.UNLOCK_AREA_PLAY, (SwrvePreloadKey.UNLOCK_AREA_PLAYED, area.ToString()));
    }
}
