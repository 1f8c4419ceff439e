namespace Trovano;

/// <summary>The shop's pages in the zoo of a player who has come some way, and what the store shows over them.</summary>
sealed class ShopScenes : Scenes
{
    void Page(ShopUI.PageTarget page)
    {
        Camera.Enabled = false;
        Preferences.SetInt("PrivacyPopUpShown", 1);
        Show(Resources.Build("Scenes/GameScene")!);
        Show(new GameObject("visit").And<ZooVisit>(v => v.then = () =>
        {
            EconomyManager.Instance.EarnMoney(48_250, "", "");
            // With it the space ship lies there, which needs energy.
            UnlockAreaManager.Instance.PurchaseSuccessUnlockArea(Area.jurassic);
            UIController.Instance.ShowShopAtPage(page, ignoreSales: true);
        }));
        Seconds = 6;
    }

    [Scene] void Coins() => Page(ShopUI.PageTarget.Coins);
    [Scene] void Energy() => Page(ShopUI.PageTarget.Energy);
    [Scene] void Helpers() => Page(ShopUI.PageTarget.Animals);
    [Scene] void Worlds() => Page(ShopUI.PageTarget.UnlockMap);
    [Scene] void Badges() => Page(ShopUI.PageTarget.Badge);
    [Scene] void FreeGift() => Show(Resources.Build("Ostrix/Prefabs/UI/FreeGift")!);
    [Scene] void NoFilm() => Show(Resources.Build("Ostrix/Prefabs/UI/PlayNoAdDialog")!);

    /// <summary>All films at once, as the viewer sees them.</summary>
    [Scene]
    void Films()
    {
        const int columns = 4, width = 270, height = 480;
        var films = FilmPlot.All;
        Size = (columns * width, (films.Length + columns - 1) / columns * height);
        var wall = Kit.Grid("Films", columns, 320, 0, 180).Fill();
        foreach (var film in films)
        {
            var picture = new Texture(width, height);
            Show(FilmSet.Build(film, picture));
            wall.Add(Kit.Icon(film.Name, "video").Set<Image>(i => i.Sprite = new(picture)));
        }
        Show(wall);
        Seconds = 2;
    }
}
