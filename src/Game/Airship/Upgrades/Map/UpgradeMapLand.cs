using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// Builds the parts that the maps of all airships have in common: islands one above the other, a path of levels over each, and the ship.
/// </summary>
static class UpgradeMapLand
{
    /// <summary>
    /// The distance between two islands, which is so large that no island can be seen below the card of another one, and the width of an
    /// island's picture.
    /// </summary>
    const float Step = 1080, IslandSize = 870, NodeSize = 74;

    /// <summary>The islands are moved up by this, because the card below takes more room than the title above.</summary>
    const float AboveMiddle = 60;

    /// <summary>Heights in a tall window: the middle of the current island, and the distance from there up to the title.</summary>
    const float IslandAt = 640 + AboveMiddle, ToTheTitle = 490;

    const float ShipSize = 112, ShipAbove = 62, Hover = 6, HoverSeconds = 2.4f, Sway = 7, SwaySeconds = 5;

    /// <param name="place">Measured from the middle of the level where the ship is.</param>
    public static bool IsBehindTheShip(Vector2 place) => Vector2.Distance(place, new(0, ShipAbove)) < ShipSize / 2 + Hover;

    /// <summary>Where the levels are on each island, measured from its middle.</summary>
    static readonly Vector2[] way = [new(-116, -108), new(104, -78), new(-24, -2), new(122, 64), new(-52, 128)];

    /// <summary>An island: its world, and the scenery from which its picture is made.</summary>
    public readonly record struct Stop(Area Area, string Place, string Colours, string Prop);

    /// <summary>
    /// Builds the map with its islands, beginning with the lowest. If <paramref name="isOneWay"/> is set, the path of a world goes on to
    /// the next world.
    /// </summary>
    public static T Build<T>(ZooAirshipType ship, Stop[] stops, string marker, bool isOneWay = false) where T : ZooAirshipUpgradeMapBase, new()
    {
        var map = Kit.Box("UpgradeMap" + ship).Fill().Add<T>();
        (map.airshipOwnerType, map.numberOfIslands) = (ship, stops.Length);
        var land = Kit.Box("Land").At(Centre, 0, AboveMiddle, 720, Step * stops.Length);
        LayOut(map, land, stops, marker, isOneWay);
        // The scrolled content has more room above and below than the islands need, so that each island can come to the middle.
        var content = Kit.Box("Content").Fill(0, -Step * (stops.Length - 1) / 2, 0, -Step * (stops.Length - 1) / 2).With(land);
        var viewport = Kit.TouchArea("Viewport").Fill().With(content);
        var view = Kit.Box("Scroll View").Fill().With(viewport);
        map.scrollRect = view.Add<ScrollView>(s => (s.Content, s.Viewport) = (content.Rect, viewport.Rect));
        map.srs = view.Add<ScrollRectSnap>(s => s.scroll = map.scrollRect);
        return map;
    }

    /// <summary>Adds what is around the islands: the background, the title with the back button, and the card below.</summary>
    public static GameObject Finish(ZooAirshipUpgradeMapBase map, GameObject sky, Hue hue, Purse? purse, GameObject card)
    {
        var name = Kit.Ribbon("", hue, 380);
        map.areaName = name.Find("Text")!.Get<Text>()!;
        var title = Kit.Box("Top").Fill().With(
            Kit.Panel("Shade", Look.UpperShade).Wide(Top, 0, 130), name.At(Top, 0, -104, 380, 88),
            Kit.RoundButton("Back", Hue.Blue, "left", 76).At(TopRight, -18, -14).Outermost().OnClick(map, static m => m.UIResponse_Back()),
            purse is null ? null : Purse.Row(purse));
        foreach (var part in (GameObject[])[map.scrollRect.Object, name]) part.InWide(Left, IslandAt - ToTheTitle, IslandAt + ToTheTitle);
        return map.Object.And<UIBack>(b => b.hideUIEvent.Add(map, static m => m.UIResponse_Back())).With(
            sky.And<Curtain>(), map.scrollRect.Object, title, card.InWide(Right));
    }

    static void LayOut(ZooAirshipUpgradeMapBase map, GameObject land, Stop[] stops, string marker, bool isOneWay)
    {
        var (paths, nodes, plays) = (Layer("Paths"), Layer("Nodes"), Layer("Plays"));
        var places = new List<(Area Area, Vector2 At)>();
        foreach (var (i, stop) in stops.Index())
        {
            var at = new Vector2(0, (i - (stops.Length - 1) / 2f) * Step);
            var island = Island(stop).At(Centre, at.X, at.Y);
            land.Add(island);
            map.islands = [.. map.islands, island.Get<MapIsland>()!];
            foreach (var place in way) places.Add((stop.Area, at + place));
            // If a world has several islands, only the highest has a play button.
            if (i + 1 < stops.Length && stops[i + 1].Area == stop.Area) continue;
            var play = Kit.Button("Play" + stop.Area, Hue.Green, "", icon: "play").Term("play").At(Centre, at.X + 196, at.Y - 262, 200, 84).And<Shake>()
                .Add<UpgradeMapUIPlayButton>(p => p.areaToPlay = stop.Area);
            plays.Add(play.Object.OnClick(play, static p => p.UIResponse_SelectArea()));
            map.playButtons = [.. map.playButtons, play];
        }
        if (map.LeadsDown) places.Reverse();
        int level = 0;
        for (int i = 0; i < places.Count; i++)
        {
            level = i > 0 && places[i - 1].Area == places[i].Area ? level + 1 : 0;
            var path = level > 0 || isOneWay && i > 0 ? paths.Add(Kit.Box("Path").At(Centre)).Add<MapPath>(static p => p.TakesTouches = false) : null;
            map.mapNodes = [.. map.mapNodes, nodes.Add(Node(level, path, places[i].Area).At(Centre, places[i].At.X, places[i].At.Y)).Get<MapNode>()!];
        }
        var padlock = Kit.Box("Lock").At(Centre).And<CanvasGroup>().With(Kit.Icon("Picture", "lock", 62).At(Centre, 0, 4));
        var ship = Kit.Box("Ship").At(Centre).With(Floating(Kit.Icon("Picture", marker, ShipSize).At(Centre, 0, ShipAbove), Hover, HoverSeconds));
        (map.mapShip, map.mapNodeLock) = (ship.Rect, padlock.Rect);
        land.With(paths, nodes, plays, padlock, ship);

        static GameObject Layer(string name) => Kit.Box(name).At(Centre, 0, 0, 720, 1);
    }

    static GameObject Island(Stop stop)
    {
        var picture = Kit.Icon("Picture", "map", IslandSize).At(Centre);
        picture.Get<Image>()!.Sprite = Portrait(stop);
        return Kit.Box(stop.Prop).And<MapIsland>(i => (i.area, i.picture) = (stop.Area, picture.Get<Image>()!))
            .With(Floating(picture, Sway, SwaySeconds, ahead: (int)stop.Area * 0.37f));
    }

    // A method of its own, because the portrait keeps the function that makes its model. Inside the method above, that function would keep the whole map
    // in memory.
    static Sprite Portrait(Stop stop) => Portraits.Of(stop.Prop, () => Scenery.Build(stop.Place, stop.Colours, stop.Prop),
        new(Yaw: 180, Pitch: 42, HeadOnly: false, Pixels: 768, Outline: 0.5f));

    /// <summary>Moves in real time, because the game is paused while the map is open.</summary>
    static GameObject Floating(GameObject picture, float reach, float seconds, float ahead = 0) => picture.And<AutoMover>(m =>
    {
        m.unscaled = true;
        m.Drift(new(0, reach, 0), seconds, ahead);
    });

    static GameObject Node(int level, MapPath? path, Area area)
    {
        var disc = Kit.Panel("Backing", Look.Disc, Hue.Grey).At(Centre, 0, 0, NodeSize, NodeSize);
        var number = Kit.Text("Text", $"{level + 1}", Theme.Number.At(32)).Fill();
        var inset = Kit.Panel("Inset", Look.Disc, Hue.Pale).At(Centre, 0, 0, NodeSize * 0.7f, NodeSize * 0.7f);
        var tick = Kit.Icon("Checkmark", "check", 44).At(Centre, 0, 1);
        return Kit.Box("Node").With(disc.With(inset, number, tick))
            .And<MapNode>(n => (n.path, n.text, n.backing, n.inset, n.checkmark, n.area) = (path, number.Get<Text>()!, disc.Get<Panel>()!, inset, tick, area));
    }
}
