using static Engine.Anchor;

namespace Trovano;

/// <summary>What a purchase lends and gives. The two pages only show how they are meant to look.</summary>
sealed class VipScenes : Scenes
{
    static readonly Purse[] purses = [new("coin", static () => 12_400)];

    static AnimalVariantMeta Animal(string id) => AnimalManager.Instance.GetAnimalVariant(id)!;

    [Scene] void GuestPen() => AtHome(static () =>
    {
        VipManager.Instance.CheckAndConstructVipSectionGroup(true);
        foreach (string guest in (string[])["elephantVIP0", "boarVIP0", "yakVIP0", "owlVIP0", "pandaVIP0"]) ZooManager.Instance.AddAnimalByAnimalId(guest);
        ZooAirshipManager.Instance.GetAirship()!.SelectEnclosure(VipManager.Instance.vipEnclosure);
    });

    [Scene] void Unicorn() => AtHome(static () => SubscribeManager.Instance.UnlockSubscribeById("iap_subscribe_unicorn"));
    [Scene] void EmptyRaft() => AtHome(static () => ZooAirshipManager.Instance.GetAirship()!.SelectEnclosure(ZooAirshipManager.Instance.GetAirship<ZooAirshipRegular>()!.epicEnclosure));

    void AtHome(Action then)
    {
        Camera.Object.On = false;
        ReadyZoo.Open(8);
        Show(new GameObject("guest").And<ZooGuest>(g => g.plan = [(4, then)]));
        (Size, Seconds) = ((720, 1280), 16);
    }

    [Scene] void ClubPage() => Page(Hue.Teal, "horse", "unicorn", "card", 566,
        Kit.Row("Tabs", 12).Wide(Top, -24, 62, 26, 26).With(Kit.Tab("Unicorn Club", "Unicorn Club"), Kit.Tab("Weekly Card", "Weekly Card")),
        Kit.Row("First", 12).Wide(Top, -98, 132, 26, 26).With(Gift("crown", "The unicorn"), Gift("binoculars", "Rare animals x2"), Gift("nest", "Second nest")),
        Kit.Row("Second", 12).Wide(Top, -240, 132, 142, 142).With(Gift("map", "Ship levels -20%"), Gift("hammer", "Pen levels -20%")),
        Plus(-117, 164), Plus(117, 164), Plus(0, 306),
        Kit.Text("Note", "$4.99 of play money for seven days. It ends by itself.", Theme.Body.At(22)).Wide(Top, -384, 30, 20, 20));

    static GameObject Plus(float x, float down) => Kit.Icon("Plus", "plus", 44).At(Top, x, 22 - down);

    [Scene] void GuestPage() => Page(Hue.Violet, "elephant", "elephantVIP0", "vip", 624,
        Kit.Text("Title", "Gifts of VIP 1", Theme.Head.At(34)).Wide(Top, -32, 42),
        Kit.Row("Gifts", 12).Wide(Top, -84, 152, 26, 26).With(Gift("paw", "Maharajah"), Gift("wardrobe", "Sultan's Turban"), Gift("coinsSack", "+2,500")),
        Line(0, "stopwatch", "Carries you 4 seconds longer", 250), Line(1, "hammer", "Breaks what others crash into", 250), Line(2, "boss", "VIP 2: one more hunt of the day", 250));

    void Page(Hue hue, string species, string skin, string icon, float drawer, params GameObject?[] parts)
    {
        var root = Pages.Stage("Page", hue, purses, 860);
        root.Find("Stage")!.With(
            Film.Of("Animal", 560, () => AnimalLook.Build(species, skin), f => (f.Podium, f.TurnedDegrees) = (hue, 212)).At(Bottom, 0, drawer - 10),
            Pages.Drawer(drawer, parts), Pages.Footer(Kit.Button("Take", icon == "vip" ? Hue.Green : Hue.Gold, icon == "vip" ? "Take gifts" : "$4.99", style: Theme.Big.At(42)), null, null, 350));
        Show(root);
        (Size, Seconds) = ((720, 1280), 2);
    }

    static GameObject Line(int row, string icon, string what, float from) => Kit.Panel(icon, Look.Well, radius: 20).Wide(Top, -from - row * 72, 64, 26, 26).With(
        Kit.Icon("Icon", icon, 50).At(Left, 16), Kit.Text("Text", what, Theme.Body.At(24), Left).Fill(80, 0, 20, 0));

    static GameObject Gift(string icon, string name) => Kit.Panel(name, Look.Card, Hue.Gold, 24).With(
        Kit.Icon("Icon", icon, 80).At(Top, 0, -8), Kit.Text("Name", name, Theme.Head.At(22), wraps: true).BestFit().Wide(Bottom, 10, 34, 8, 8));
}
