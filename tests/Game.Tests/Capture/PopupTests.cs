/*
 * Drives the cards that welcome newly caught animals to the zoo. Tests put skins into the
 * controller's recentlyCapturedAnimals list, start the RecentlyCaptured routine and step frames
 * until a card shows its Welcome part; one test lets RewardManager fill the list instead. Closing
 * a card makes the routine go on to the next animal, and the list has to be empty before the zoo
 * returns to the selected pen.
 */
using Game.Tests.Zoo;

namespace Game.Tests.Capture;

public class PopupTests : ZooGame
{
    [Fact]
    public void The_zoo_presents_each_catch_that_it_has_room_for_in_order_and_leads_back_to_the_pen_that_the_player_came_for()
    {
        Grow(2);
        var ship = ZooAirshipManager.Instance.GetAirship()!;
        var comesFor = ship.GetEnclosureForAnimalMeta(Species(GenusName.buffalo)) ?? ship.ConstructEnclosure(Species(GenusName.buffalo));
        ship.SelectEnclosure(comesFor);
        var capture = AnimalCaptureController.Instance;
        // The seal gets no card in the loop below, so it must be passed over without holding up
        // the ostrich behind it.
        foreach (string caught in (string[])["zebra0", "seal0", "ostrich0"]) capture.recentlyCapturedAnimals.Add(Skin(caught));
        capture.Run(capture.RecentlyCaptured());
        foreach (string shown in (string[])["ZEBRA", "OSTRICH"])
        {
            PlayUntil(() => capture.recentlyCapturedPopupRoot?.Find("Backing/Welcome") is { Shown: true }, atMost: 5);
            Assert.EndsWith(shown, capture.recentlyCapturedPopupRoot!.Find("Backing/Variant")!.Get<Text>()!.Value);
            // Switching the card off is how the test closes it; the frames after that let the
            // routine move on before the next wait.
            capture.recentlyCapturedPopupRoot.On = false;
            Frames(2);
        }
        PlayUntil(() => !capture.HasRecentlyCapturedAnimals() && !capture.recentlyCapturedPopupRoot!.On, atMost: 5);
        var inspector = UIController.Instance.zooAnimalInfoPanel!;
        // The pen selected before the first card must be selected again, with no animal chosen in
        // it.
        Assert.Equal((comesFor, null, true), (ship.selectedEnclosure, ship.selectedAdultAnimal, inspector.GetInfoView(InfoViewType.Enclosure)!.Object.Shown));
    }

    [Fact]
    public void A_special_animal_that_had_to_wait_is_told_for_whom_and_welcomed_on_the_day_it_moves_in()
    {
        Grow(2);
        var newcomers = AnimalCaptureController.Instance.recentlyCapturedAnimals;
        Own("ostrich1");
        RewardManager.Instance.CheckUnlockAnimal();
        Assert.Empty(newcomers);
        // While ostrich0 is missing, the text of ostrich1 has to name it as the one being waited
        // for.
        Assert.Contains(Skin("ostrich0").Name, AnimalManager.Instance.GetAnimalUnlockedDesc("ostrich1"));
        Own("ostrich0");
        // The second check must not queue the animal again, so two rounds still give a single
        // entry.
        for (int arrival = 0; arrival < 2; arrival++) RewardManager.Instance.CheckUnlockAnimal();
        Assert.Equal(["ostrich1"], newcomers.Select(static animal => animal.id));
    }

    [Fact]
    public void Whoever_came_home_straight_to_the_map_welcomes_his_animals_when_he_closes_it()
    {
        Grow(2);
        var capture = AnimalCaptureController.Instance;
        capture.recentlyCapturedAnimals.Add(Skin("zebra0"));
        UIController.Instance.ShowLevelSelect();
        capture.Run(capture.RecentlyCaptured());
        // The routine is already running, but with the map open it must not even create the card.
        Frames(120);
        Assert.Null(capture.recentlyCapturedPopupRoot);
        Scene.First<ZooAirshipUpgradeMapBase>()!.UIResponse_Back();
        PlayUntil(() => capture.recentlyCapturedPopupRoot?.Find("Backing/Welcome") is { Shown: true }, atMost: 5);
    }

    [Fact]
    public void The_back_key_welcomes_the_animal_like_the_button_of_its_card_and_leaves_the_page_of_its_pen_open()
    {
        Grow(2);
        Own("zebra0");
        var (ship, capture) = (ZooAirshipManager.Instance.GetAirship()!, AnimalCaptureController.Instance);
        capture.recentlyCapturedAnimals.Add(Skin("zebra0"));
        capture.Run(capture.RecentlyCaptured());
        PlayUntil(() => capture.recentlyCapturedPopupRoot is { Shown: true }, atMost: 5);
        Back();
        // The first press only moves the card on: it stays open, and the key must not reach the
        // question about leaving the game.
        Assert.Equal((true, false), (capture.recentlyCapturedPopupRoot!.On, AsksToLeave()));
        PlayUntil(() => capture.recentlyCapturedPopupRoot.Find("Backing/Welcome") is { Shown: true }, atMost: 5);
        var pen = ship.selectedEnclosure;
        Assert.NotNull(pen);
        Back();
        // The second press closes the card and nothing behind it, so the pen is still selected.
        Assert.Equal((false, pen, false), (capture.recentlyCapturedPopupRoot.On, ship.selectedEnclosure, AsksToLeave()));

        // Press and release get a frame each, so that two calls count as two separate presses.
        static void Back()
        {
            Input.Feed(Key.Escape, down: true);
            Loop.Frame();
            Input.Feed(Key.Escape, down: false);
            Loop.Frame();
        }

        static bool AsksToLeave() => PublisherLink.Publisher.Windows.Top is Publisher.ExitWindow;
    }
}
