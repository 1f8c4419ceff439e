/*
 * Builds the windows that ZooAirshipManager opens by path to announce something new. A template
 * method picks title, news, colour and model; most pass through World or Ship, which fix the
 * camera view, and Build then makes the panel. The button stores the airship to visit in ShipToSee
 * and closes the window. The manager waits for that, shows the remaining notices and then travels.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Announces something new: an airship, a world, or a new kind of pen. Each has its own window.</summary>
public sealed class UnlockNotice : WindowScreen
{
    const float Width = 640, Height = 800, PictureHeight = 390;

    /// <summary>
    /// Null if the notice leads nowhere. The button then says "ok" and just closes the window.
    /// </summary>
    ZooAirshipType? leadsTo;

    /// <param name="way">The airship on which it can be seen at once.</param>
    static GameObject Build(string title, string news, Hue hue, string picture, Func<GameObject> model, PortraitView view, ZooAirshipType? way = null)
    {
        // The image is 430 high in a panel of 390, so the model reaches past the frame. The gift
        // is replaced by the portrait on the next line.
        var image = Kit.Icon("Model", "gift", PictureHeight + 40).At(Centre, 0, 6);
        image.Get<Image>()!.Sprite = Portraits.Of("notice" + picture, model, view);
        return Panel<UnlockNotice>(title, hue, Width, Height, notice =>
        {
            // Set in here because the window exists only once Panel calls back with it.
            notice.leadsTo = way;
            return
            [
                Kit.Panel("Picture", Look.Banner, hue).Wide(Top, -70, PictureHeight, 34, 34).With(image),
                Kit.Text("Words", "", Theme.Body.At(29), wraps: true).Term(news).Wide(Bottom, 150, 160, 44, 44).BestFit(),
                Kit.Button("Close", Hue.Green, "", style: Theme.Big.At(40)).Main().Term(way is null ? "ok" : "noticeGo").At(Bottom, 0, 36, 320, 104)
                    .OnClick(notice, static n => n.Go()),
            ];
        });
    }

    /// <summary>Goes there later, after all other notices have been shown.</summary>
    void Go()
    {
        // Stored before closing, because the manager may read it as soon as the last window is
        // shut. A notice without a ship leaves an earlier choice alone, and a later one with a
        // ship replaces it: after Space and then Ocean, the player goes to the ocean.
        if (leadsTo is { } ship) ZooAirshipManager.Instance.ShipToSee = ship;
        Close();
    }

    /// <summary>
    /// The worlds are reached from the space airship, so the way is fixed. The planet's name serves
    /// both the scenery and the name of the picture.
    /// </summary>
    static GameObject World(string title, string news, Hue hue, string colours, string planet) =>
        Build(title, news, hue, planet, () => Scenery.Build(ShipKit.Space.Place, colours, planet),
            new(Yaw: 180, Pitch: 36, HeadOnly: false, Pixels: 768, Outline: 0.5f, Room: 1.05f),
            ZooAirshipType.SPACE);

    static GameObject Ship(string title, string news, Hue hue, string name, Func<GameObject> model, ZooAirshipType? way = null) =>
        Build(title, news, hue, name, model, new(Yaw: 152, Pitch: 24, HeadOnly: false, Pixels: 768, Outline: 0.6f, Room: 1.05f), way);

    /// <summary>
    /// The end of the path must match the one in UnlockCheck, or the manager finds no window to
    /// open.
    /// </summary>
    [Template("Ostrix/Prefabs/UI/notice/OceanZooRoot")]
    static GameObject Ocean() => Ship("shipOcean", "noticeOcean", Hue.Teal, "whale", ShipMiniature.Whale, ZooAirshipType.OCEAN);

    /// <summary>
    /// Also stands for the Jurassic world: the manager opens it when that area's prerequisite is
    /// met, so there is no World notice for it.
    /// </summary>
    [Template("Ostrix/Prefabs/UI/notice/SpaceZooRoot")]
    static GameObject Space() => Ship("shipSpace", "noticeSpace", Hue.Violet, "rocket", ShipMiniature.Rocket, ZooAirshipType.SPACE);

    [Template("Ostrix/Prefabs/UI/notice/OlympusUpdateRoot")]
    static GameObject Olympus() => World("areaOlympus", "noticeOlympus", Hue.Blue, "marble", "planetOlympus");

    [Template("Ostrix/Prefabs/UI/notice/InsectWorldUpdateRoot")]
    static GameObject Insect() => World("areaInsect", "noticeInsect", Hue.Green, "undergrowth", "planetInsect");

    [Template("Ostrix/Prefabs/UI/notice/GreatWallWorldUpdateRoot")]
    static GameObject GreatWall() => World("areaGreatWall", "noticeGreatWall", Hue.Red, "pagoda", "planetGreatWall");

    /// <summary>
    /// Passes no way, so the player stays where he is.
    /// </summary>
    [Template("Ostrix/Prefabs/UI/notice/ParksRoot")]
    static GameObject Parks() => Ship("noticeParksTitle", "noticeParks", Hue.Gold, "park", static () => ShipMiniature.Small(ShipKit.Sky.Fairground()));

    /// <summary>With the picture of a rare lion.</summary>
    [Template("Ostrix/Prefabs/UI/notice/BoostedRunRoot")]
    static GameObject BoostedRuns() => Build("boostRun", "noticeBoost", Hue.Gold, "rareLion", static () => AnimalLook.Build("lion", "lion3"),
        new(Yaw: 30, Pitch: 6, HeadOnly: false, Pixels: 768, Outline: 0.9f, Room: 1.1f));

    [Template("Ostrix/Prefabs/UI/notice/BreedingPenRoot")]
    static GameObject BreedingPen() =>
        Ship("noticeBreedingTitle", "noticeBreeding", Hue.Orange, "nest", static () => ShipMiniature.Small(ShipParts.Prop("nestPen")));
}
