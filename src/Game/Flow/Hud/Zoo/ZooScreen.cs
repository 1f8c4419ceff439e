using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// The buttons over the living zoo. What belongs to another feature is a template of its own: "HUD/Zoo/info",
/// "HUD/Zoo/infoBot" and "HUD/Zoo/levelSelect" are filled by the inspector and by the map, "HUD/Zoo/Ticket" by a cruise.
/// </summary>
static class ZooScreen
{
    const float BarHeight = 120;

    [Template("HUD/Zoo")]
    static GameObject Build()
    {
        var root = Kit.Box("Zoo").Fill();
        var zoo = root.Add<UIZoo>();
        (zoo.barTop, zoo.barBot) = (TopBar(zoo), BottomBar(zoo));
        zoo.info = Layer("info");
        zoo.infoBot = Layer("infoBot");
        zoo.levelSelect = Layer("levelSelect");
        zoo.upgradeMapRoot = zoo.levelSelect.Find("Map");
        zoo.mapScreenGroup = zoo.upgradeMapRoot?.Get<CanvasGroup>();
        zoo.upgradeBar = zoo.levelSelect.Find("upgradeBar");
        zoo.upgradeBarText = zoo.upgradeBar?.Find("Text")?.Get<Text>();
        return root.Hidden().With(
            Kit.TouchArea("World").Fill(-1000, -1000, -1000, -1000).And<ZooTouchArea>(),
            zoo.barTop, zoo.barBot, zoo.info, zoo.infoBot, zoo.levelSelect, Layer("Ticket"));
    }

    static GameObject Layer(string name) => (Resources.Build("HUD/Zoo/" + name) ?? Kit.Box(name).Fill()).Hidden();

    static GameObject TopBar(UIZoo zoo) => Kit.Box("bar_top").Fill().With(
        Kit.Panel("Shade", Look.UpperShade).Wide(Top, 0, 130),
        Resources.Build("HUD/Counters"),
        Kit.RoundButton("menu", Hue.Blue, "gear", 76).At(TopRight, -18, -14).OnClick(zoo, static z => z.ShowMenu()),
        Kit.Column("Panel", 22).At(TopLeft, 18, -180, 108, 700).With(
            // Hats are put on when they are won; there is no wardrobe to open.
            Kit.SideButton("Hats", "hat", "").Term("hats").OnClick(zoo, static z => z.ShowHatSelection()).Hidden(),
            Kit.Column("eventButtons", 22).Sized(108, 0).And<FitSize>()));

    static GameObject BottomBar(UIZoo zoo)
    {
        var note = Kit.Text("Sub", "", Theme.Number.At(24));
        var play = Kit.Button("Play", Hue.Green, "", style: Theme.Big.At(60)).Main().Term("play").Fill().OnClick(zoo, static z => z.StartGame());
        play.Find("Face")!.Add(note);
        zoo.playHolder = Kit.Box("PlayPlace").At(Bottom, 0, BarHeight + 46, 372, 130).With(play, Resources.Build("HUD/Zoo/PlayChoices"));
        zoo.playNote = note.Get<Text>();

        zoo.mapHolder = Kit.PlaceButton("Map", "map", "").Term("map").OnClick(zoo, static z => z.ShowLevelSelect());
        zoo.shopHolder = Kit.PlaceButton("Shop", "shop", "").Term("shop").OnClick(zoo, static z => z.ShowShop());
        var home = Kit.PlaceButton("Home", "zoo", "", chosen: true).Term("zoo").OnClick(zoo, static z => z.DeselectAll());
        return Kit.Box("bar_bot").Fill().With(
            zoo.playHolder,
            Kit.Panel("Places", Look.LowerBar).Wide(Bottom, 0, BarHeight).With(
                Kit.Row("Row", 4).At(Bottom, 0, 0, 620, BarHeight - 2).With(zoo.mapHolder, home, Visitors(zoo), zoo.shopHolder)));
    }

    /// <summary>The gate: open when visitors wait, else it says when they come back.</summary>
    static GameObject Visitors(UIZoo zoo)
    {
        zoo.loadShip = Kit.PlaceButton("loadShip", "ticket", "").Term("openZoo").Fill().OnClick(zoo, static z => z.StartCruise())
            .With(Kit.Badge("!").At(Top, 40, 8));
        var time = Kit.Text("Time", "", Theme.Number.At(24));
        zoo.cruiseTime = Kit.Box("cruiseTime").Fill().With(
            Kit.Icon("Icon", "ticket", 72).At(Top, 0, -4).Set<Image>(static i => i.Greyed = 0.7f),
            Kit.Panel("Pill", Look.Glass).At(Bottom, 0, 10, 128, 34).With(time.Fill(8, 0, 8, 0)));
        zoo.cruiseTimeText = time.Get<Text>();
        return Kit.Box("Visitors").With(zoo.cruiseTime, zoo.loadShip);
    }
}
