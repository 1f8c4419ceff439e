/*
 * Builds the template "HUD/Zoo" and fills the fields by which UIZoo later switches its layers.
 * Build first adds UIZoo and HomeBoard to the root, because the bars need both: clicks go to
 * UIZoo, and the containers for the features' buttons come from HomeBoard. The other layers are
 * built from their own templates and start hidden, as does the root.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// The buttons over the zoo that are always there. Features add others by <see cref="HomeButtons"/>. The layers of other screens are
/// templates of their own: "HUD/Zoo/info" and "HUD/Zoo/infoBot" for the panel about pens, "HUD/Zoo/levelSelect" for the map,
/// "HUD/Zoo/Ticket" for a cruise.
/// </summary>
static class ZooScreen
{
    const float PlayWidth = 254, PlayHeight = 126;

    [Template("HUD/Zoo")]
    static GameObject Build()
    {
        var root = Kit.Box("Zoo").Fill();
        var zoo = root.Add<UIZoo>();
        // Must exist before the next line, which puts its bubbles, columns and bar into the
        // layout.
        var home = root.Add<HomeBoard>();
        (zoo.barTop, zoo.barBot, zoo.sides) = (TopBar(zoo), BottomBar(zoo, home), Kit.Box("Sides").Fill().With(home.bubbles, home.live, home.own));
        zoo.info = Layer("info");
        zoo.infoBot = Layer("infoBot");
        zoo.levelSelect = Layer("levelSelect");
        // The map's layer may be an empty box if its template was not built. Then these lookups
        // find nothing and the fields stay null.
        zoo.upgradeMapRoot = zoo.levelSelect.Find("Map");
        zoo.mapScreenGroup = zoo.upgradeMapRoot?.Get<CanvasGroup>();
        zoo.upgradeBar = zoo.levelSelect.Find("upgradeBar");
        zoo.upgradeBarText = zoo.upgradeBar?.Find("Text")?.Get<Text>();
        // The touch area comes first, so that the bars and layers after it lie above it and get
        // their touches before the airship does. The sides are inside the top bar, so hiding that
        // bar hides them as well, although UIZoo can also switch them alone.
        return root.Hidden().With(
            Kit.TouchArea("World").Everywhere().And<ZooTouchArea>().With(Kit.Box("Pen").At(Centre).And<PenByKeys>()),
            zoo.barTop.With(zoo.sides), zoo.barBot, home.hub.Object, zoo.info, zoo.infoBot, zoo.levelSelect, Layer("Ticket"));
    }

    /// <summary>
    /// Falls back to an empty box, so a caller gets an object in either case.
    /// </summary>
    static GameObject Layer(string name) => (Resources.Build("HUD/Zoo/" + name) ?? Kit.Box(name).Fill()).Hidden();

    static GameObject TopBar(UIZoo zoo) => Kit.Box("bar_top").Fill().With(
        Kit.Panel("Shade", Look.UpperShade).Wide(Top, 0, 120),
        Resources.Build("HUD/Counters")?.Outermost(),
        Kit.RoundButton("menu", Hue.Blue, "gear", 68).At(TopRight, -16, -14).Outermost()
            // It lies below the button that closes a page.
            .OnlyOnceSeen().OnClick(zoo, static z => z.ShowMenu()));

    /// <summary>
    /// Also fills the holders in UIZoo and home.visitors, so it has to run before anything uses
    /// them.
    /// </summary>
    static GameObject BottomBar(UIZoo zoo, HomeBoard home)
    {
        var note = Kit.Text("Sub", "", Theme.Number.At(24));
        var play = Kit.Button("Play", Hue.Green, "", style: Theme.Big.At(54)).Main().OnlyOnceSeen().Term("play").Fill().OnClick(zoo, static z => z.StartGame());
        // EnergyManager gets the button itself, while UIZoo keeps only its holder and the note.
        play.PartsFor<EnergyManager>(e => e.playButton = play);
        play.Find("Face")!.Add(note);
        zoo.playHolder = Kit.Box("PlayPlace").At(Bottom, 0, 26, PlayWidth, PlayHeight).And<ABTestHomeBtnScale>().With(
            play, Resources.Build("HUD/Zoo/PlayChoices"));
        zoo.playNote = note.Get<Text>();

        // The order counts from Play in the middle: Map is at -1 and Shop at -2 on the left, the
        // visitors' gate at 1 on the right. The clan's button takes 2.
        zoo.mapHolder = Place(
            Kit.PlaceButton("Map", "map", "").Term("map").And<ButtonFlash>().And<MapButton>().OnClick(zoo, static z => z.ShowLevelSelect()), -1)
            .With(Marks.New(MapButton.ShouldFlash).At(Top, 30, -8, 0, 0));
        zoo.shopHolder = Place(Kit.PlaceButton("Shop", "shop", "").Term("shop").OnClick(zoo, static z => z.ShowShop()), -2)
            .With(Marks.New(static () => SpecialOfferManager.Instance.IsNotificationNeeded()).At(Top, 30, -8, 0, 0));
        return Kit.Box("bar_bot").Fill().With(
            HomeBar.Build().With(home.bar, zoo.mapHolder, zoo.shopHolder, home.visitors = Place(Visitors(zoo), 1)),
            zoo.playHolder);
    }

    /// <summary>
    /// Takes the position from HomeBoard.BarPlace and the width from HomeFaces.
    /// </summary>
    static GameObject Place(GameObject button, int order) => button.At(Bottom, HomeBoard.BarPlace(order), 0, HomeFaces.BarWidth, HomeBoard.BarHeight - 4);

    /// <summary>The visitors' gate: a button while visitors wait, and otherwise a clock that shows when they come back.</summary>
    static GameObject Visitors(UIZoo zoo)
    {
        // Fills the same box as cruiseTime below. UIZoo.LayerPassengerReady turns one on and the
        // other off, and Show picks this one when less than 1 is left of the cruise.
        zoo.loadShip = Kit.PlaceButton("loadShip", CruiseScreen.Icon, "").Term("homeVisitors").Fill().OnClick(zoo, static z => z.StartCruise())
            .With(Kit.Badge("1").At(Top, 34, 6));
        var time = Kit.Text("Time", "", Theme.Number.At(22) with { LineWidth = 0, Drop = 2 });
        zoo.cruiseTime = Kit.Box("cruiseTime").Fill().With(
            Kit.Icon("Icon", CruiseScreen.Icon, 76).At(Top, 0, -2).Set<Image>(static i => i.Greyed = 0.7f),
            Kit.Panel("Pill", Look.Glass).At(Bottom, 0, 8, 92, 32).With(time.Fill(6, 0, 6, 0)));
        // Starts empty and is kept here so that the time can be written into it.
        zoo.cruiseTimeText = time.Get<Text>();
        return Kit.Box("Visitors").With(zoo.cruiseTime, zoo.loadShip);
    }
}
