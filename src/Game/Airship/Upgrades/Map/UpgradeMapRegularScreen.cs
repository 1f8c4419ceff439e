using static Engine.Anchor;

namespace Trovano;

/// <summary>How the map of the first airship looks: five islands above one another, and a way of five levels over each.</summary>
static class UpgradeMapRegularScreen
{
    /// <summary>From island to island, and how wide the picture of one is.</summary>
    const float Step = 940, IslandSize = 870, NodeSize = 74, AboveMiddle = 60;

    /// <summary>The levels of an island about its middle.</summary>
    static readonly Vector2[] way = [new(-116, -108), new(104, -78), new(-24, -2), new(122, 64), new(-52, 128)];

    static readonly Area[] worlds = [Area.Savannah, Area.jungle, Area.alpine, Area.outback, Area.arctic];

    [Template("UpgradeMaps/UpgradeMapRegular")]
    static GameObject Build()
    {
        var root = Kit.Box("UpgradeMapRegular").Fill();
        var map = root.Add<ZooAirshipUpgradeMapRegular>();
        (map.enclosureAnticipationEffect, map.enclosureSpawnEffect) = (EffectTemplates.Of("ShipWorks"), EffectTemplates.Of("ShipGrown"));
        map.airshipOwnerType = ZooAirshipType.REGULAR;
        map.numberOfIslands = worlds.Length;
        // Between the title and the card there is more room above the middle than below it.
        var land = Kit.Box("Land").At(Centre, 0, AboveMiddle, 720, Step * worlds.Length);
        Lay(map, land);
        // The sky has room for half a window more above and below, so that every island can come to the middle.
        var content = Kit.Box("Content").Fill(0, -Step * (worlds.Length - 1) / 2, 0, -Step * (worlds.Length - 1) / 2).With(land);
        var viewport = Kit.TouchArea("Viewport").Fill().With(content);
        var view = Kit.Box("Scroll View").Fill().With(viewport);
        map.scrollRect = view.Add<ScrollView>(s => (s.Content, s.Viewport) = (content.Rect, viewport.Rect));
        map.srs = view.Add<ScrollRectSnap>(s => s.scroll = map.scrollRect);
        var sky = Kit.Box("Sky").Fill().And<MapSky>(s => s.scroll = map.scrollRect);
        return root.And<UIBack>(b => b.hideUIEvent.Add(map, static m => m.UIResponse_Back()))
            .With(sky, view, Title(map), UpgradeMapBar.Build(map));
    }

    static GameObject Title(ZooAirshipUpgradeMapRegular map)
    {
        var name = Kit.Ribbon("", Hue.Green, 380);
        map.areaName = name.Find("Text")!.Get<Text>()!;
        return Kit.Box("Top").Fill().With(
            Kit.Panel("Shade", Look.UpperShade).Wide(Top, 0, 130),
            name.At(Top, 0, -104, 380, 88),
            Kit.RoundButton("Back", Hue.Blue, "left", 76).At(TopRight, -18, -14).OnClick(map, static m => m.UIResponse_Back()),
            Kit.Counter("Coins", "coin", EconomyManager.Instance.CurrentMoney).At(TopLeft, 34, -26, 170, 50).And<MapCoins>());
    }

    static void Lay(ZooAirshipUpgradeMapRegular map, GameObject land)
    {
        var paths = Kit.Box("Paths").At(Centre, 0, 0, 720, 1);
        var nodes = Kit.Box("Nodes").At(Centre, 0, 0, 720, 1);
        var plays = Kit.Box("Plays").At(Centre, 0, 0, 720, 1);
        for (int i = 0; i < worlds.Length; i++)
        {
            var at = new Vector2(0, (i - (worlds.Length - 1) / 2f) * Step);
            var island = Island(worlds[i], at);
            land.Add(island);
            map.islands = [.. map.islands, island.Get<MapIsland>()!];
            foreach (var place in way) map.mapNodes = [.. map.mapNodes, Node(map.mapNodes.Length, at + place, paths, nodes, worlds[i])];
            var play = Play(worlds[i], at);
            plays.Add(play);
            map.playButtons = [.. map.playButtons, play.Get<UpgradeMapUIPlayButton>()!];
        }
        var ship = Kit.Icon("Picture", "airship", 104).At(Centre);
        var marker = Kit.Box("Ship").At(Centre).And<MapShip>(s => s.picture = ship.Rect).With(ship);
        var padlock = Kit.Box("Lock").At(Centre).And<CanvasGroup>().With(Kit.Icon("Picture", "lock", 62).At(Centre, 0, 4));
        (map.mapShip, map.mapNodeLock) = (marker.Rect, padlock.Rect);
        land.With(paths, nodes, plays, padlock, marker);
    }

    static GameObject Island(Area area, Vector2 at)
    {
        string name = area.ToString(), place = char.ToUpperInvariant(name[0]) + name[1..];
        var picture = Kit.Icon("Picture", "map", IslandSize).At(Centre);
        picture.Get<Image>()!.Sprite = Portraits.Of("island" + place, () => Scenery.Build(place, place == "Savannah" ? "plain" : "", "island" + place),
            new(Yaw: 180, Pitch: 42, HeadOnly: false, Pixels: 768, Outline: 0.5f));
        return Kit.Box(name).At(Centre, at.X, at.Y).And<MapIsland>(i => (i.area, i.picture) = (area, picture.Get<Image>()!)).With(picture);
    }

    static MapNode Node(int level, Vector2 at, GameObject paths, GameObject nodes, Area area)
    {
        MapPath? path = null;
        if (level > 0)
        {
            var way = Kit.Box("Path" + level).At(Centre);
            path = way.Add<MapPath>();
            path.TakesTouches = false;
            paths.Add(way);
        }
        var disc = Kit.Panel("Backing", Look.Disc, Hue.Grey).At(Centre, 0, 0, NodeSize, NodeSize);
        var number = Kit.Text("Text", (level % way.Length + 1).ToString(), Theme.Number.At(32)).Fill();
        var inset = Kit.Panel("Inset", Look.Disc, Hue.Pale).At(Centre, 0, 0, NodeSize * 0.7f, NodeSize * 0.7f);
        var tick = Kit.Icon("Checkmark", "check", 44).At(Centre, 0, 1);
        var node = Kit.Box("Node" + level).At(Centre, at.X, at.Y).With(disc.With(inset, number, tick));
        nodes.Add(node);
        return node.Add<MapNode>(n => (n.path, n.text, n.backing, n.inset, n.checkmark, n.area) =
            (path, number.Get<Text>()!, disc.Get<Panel>()!, inset, tick, area));
    }

    static GameObject Play(Area area, Vector2 at)
    {
        var button = Kit.Button("Play" + area, Hue.Green, "", icon: "play").Term("play").At(Centre, at.X + 196, at.Y - 262, 200, 84);
        var play = button.Add<UpgradeMapUIPlayButton>(p => p.areaToPlay = area);
        return button.OnClick(play, static p => p.UIResponse_SelectArea());
    }
}
