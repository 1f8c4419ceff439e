namespace Trovano;

// Films that show a world before the player buys it.
public sealed partial class UnlockAreaManager
{
    const string FilmButton = "AreaFilm";

    public GameObject? LoadVideoButton(string purchaseId, GameObject picture) => LoadVideoButton(GetAreaByPurchaseId(purchaseId), picture);

    /// <summary>Finds or makes the film button on a world's picture. Null if there is no film of this world.</summary>
    public GameObject? LoadVideoButton(Area area, GameObject picture)
    {
        if (FilmPlot.Of(area) is null) return null;
        if (picture.Find(FilmButton) is { } known) return known;
        var button = Kit.RoundButton(FilmButton, Hue.Violet, "video", 64).At(Engine.Anchor.BottomRight, 12, -12);
        var film = button.Add<UnlockAreaDeepLinkVideoBtnController>(f => f.area = area);
        return picture.Add(button.OnClick(film, static f => f.OpenDeepLinkVideo()));
    }
}
