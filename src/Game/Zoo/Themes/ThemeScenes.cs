namespace Trovano;

/// <summary>Every theme as a rider sees it, in a world where it is used.</summary>
sealed class ThemeScenes : RideScenes
{
    static string[] All => [.. Content.Names("Zoo/Themes")];

    [Scene(ForEach = nameof(All))]
    void Worn(string theme) =>
        Wear(theme, theme is "LanternMap" ? Area.greatwall : theme is "SnowMap" ? Area.arctic : Area.Savannah, seed: theme is "Stars" ? 6ul : 7);

    [Scene(ForEach = nameof(All))]
    void WornElsewhere(string theme) => Wear(theme, theme is "Snow" or "Easter" or "SilverCoinBuffalo" ? Area.jungle : Area.alpine);

    static string[] Beginnings =>
    [
        .. from theme in (string[])["Halloween", "MidAutumn", "Easter"]
            from land in (Area[])[Area.Savannah, Area.jungle, Area.outback, Area.ocean] select $"{theme} {land}",
        "SnowMap arctic", "Snow Savannah", "Snow jungle", "Snow ocean",
    ];

    /// <summary>The first hundred metres, which should show at once which festival it is.</summary>
    [Scene(ForEach = nameof(Beginnings))]
    void Begun(string themeAndLand)
    {
        Wear(themeAndLand.Split(' ')[0], Enum.Parse<Area>(themeAndLand.Split(' ')[1]));
        Seconds = 3;
    }

    static string[] Lands => [.. Enum.GetNames<Area>().Except([nameof(Area.None), nameof(Area.Tutorial), nameof(Area.ocean)])];

    /// <summary>Chess pieces in every land, closer together than any ride would put them.</summary>
    [Scene(ForEach = nameof(Lands))]
    void Chess(string land)
    {
        const float apart = 4.5f, rowsApart = 16;
        Ride(10, () =>
        {
            RideIntoIt();
            for (int row = 1; row <= 40; row++)
                foreach (var (column, piece) in ((string[])["pawn", "rook", "knight"]).Index())
                    Show(Resources.Template("Festivals/Rocks/" + piece)!.Copy(), new((column - 1) * apart, 0, Player.Instance.Position.Z + row * rowsApart));
        }, area: Enum.Parse<Area>(land));
        Scene.First<UIController>()!.Object.Find("CANVAS")!.On = false;
    }

    static string[] Steeds =>
    [
        "lion9 Lantern", "ostrich9 Easter", "giraffe9 Anniversary", "buffalo9 SilverCoinBuffalo", "elephant9 MidAutumn", "vulture9 Halloween", "zebra9 Snow",
        "zebra10 Pictures", "alligator9 Pictures", "toucan9 Pictures",
    ];

    /// <summary>A rider on the animal that only this festival brings.</summary>
    [Scene(ForEach = nameof(Steeds))]
    void Ridden(string steed)
    {
        Wear(steed.Split(' ')[1], Area.Savannah, seed: 5);
        Scene.First<QuickRun>()!.steedId = steed.Split(' ')[0];
    }

    void Wear(string theme, Area area, ulong seed = 7)
    {
        World.Seed(seed);
        Ride(10, static () => { }, safe: true);
        Scene.First<UIController>()!.Object.Find("CANVAS")!.On = false;
        Scene.First<QuickRun>()!.area = area;
        Scene.First<QuickRun>()!.theme = theme;
        // A rider who happened to land on an alligator was eaten before his picture was taken.
        if (area != Area.ocean) Scene.First<QuickRun>()!.steedId = "buffalo0";
    }

    /// <summary>A door and a gate as the theme decorates them.</summary>
    [Scene(ForEach = nameof(All))]
    void Hung(string theme)
    {
        Environment.Current = Lighting.Of("GreatWall");
        View(new(0, 10, -52), new(0, 7, 0));
        Show(Scenery.Build("GreatWall", "plain", "shelf"));
        Dress("teaHouse", new(0, 0, -10), theme);
        Dress("moonGate", new(0, 0, 8), theme);
    }

    void Dress(string thing, Vector3 at, string theme)
    {
        var dressed = Show(Resources.Template($"Worlds/greatwall/Obstacles/{thing}")!.Copy(), at).Get<Obstacle>()!;
        var hangs = ThemeBook.FindTheme(theme + "WorldThemeConfig")!.greebleReplacements!.fixedOrder.objects;
        foreach (var place in dressed.fixOrderLevelObjPlacements)
            if (hangs.ElementAtOrDefault(dressed.fixOrderLevelReplacementindex) is { } hung) Show(hung.Copy(), place.Position);
    }
}
