/*
 * Checks on real rides and in the zoo that the epic animals do what they are owned for: the bird
 * revives, the lamb makes rare animals more frequent, the mule doubles mission pay and the
 * goldfish opens the ocean during its cooldown. Each test opens a prepared zoo first, then gets
 * the animal, and only then rides or plays.
 */
using Game.Tests.Road;

namespace Game.Tests.Rewards;

/// <summary>Animals with a lasting gift. If the player gets one as a present, it is in its pen and helps from the next ride on.</summary>
public class HelperTests : RoadGame
{
    static EconomyManager Economy => EconomyManager.Instance;

    /// <summary>
    /// Gives the animal as a present and waits until it stands in the epic enclosure, so it suits
    /// only animals that live there. The id comes without its "animal_" prefix.
    /// </summary>
    static void Give(string animal)
    {
        RewardManager.Instance.HandleRewards("test", RewardManager.Instance.GetRewards("animal_" + animal), useRewardUI: false, showAni: false, null);
        PlayUntil(() => ZooAirshipManager.Instance.GetAirship<ZooAirshipRegular>()!.epicEnclosure!.HasAnimal(animal), atMost: 5);
    }

    [Fact]
    public void The_bird_carries_its_rider_back_into_the_saddle()
    {
        OpenTheZoo("zoo");
        Give("reviveBird");
        Ride();
        Frames(60);
        Fall(1_200);
        PlayUntil(static () => Hud.reviveBirdButton is { Shown: true }, atMost: 4);
        Frames(70);
        Tap(MiddleOf(Hud.reviveBirdButton!));
        // The bird does not put the rider back by itself: it brings up the offer to restart, which
        // has to be touched.
        PlayUntil(static () => Hud.reviveOfferBarRestartObject!.Shown, atMost: 15);
        Frames(30);
        Touch("ReviveOfferBar/Restart");
        PlayUntil(static () => Rider.state == PlayerState.riding, atMost: 5);
        NothingWentWrong();
    }

    [Fact]
    public void With_the_lamb_twice_as_many_rare_animals_come()
    {
        OpenTheZoo("zoo");
        Ride();
        int before = Rare();
        Economy.luckyLambPurchased.Value = true;
        ZooManager.Instance.AddAnimalByAnimalId("luckyLamb");
        // The counts come from random draws, so a doubling is accepted within limits: 400 rare
        // ones before must become 600 to 1,000.
        Assert.InRange(Rare() / (float)before, 1.5f, 2.5f);

        static int Rare()
        {
            // Both counts are taken at the same distance, so that only the lamb can make the
            // difference. Whatever is not the first variant counts as rare.
            Rider.cannonDist = 5_000;
            var zebra = AnimalManager.Instance.GetAnimalMeta(GenusName.zebra)!;
            return Enumerable.Range(0, 20_000).Count(_ => AnimalSpawner.Instance.PickVariantFromAnimalMeta(zebra, -1, false) != zebra.animalVariantsMeta[0]);
        }
    }

    [Fact]
    public void The_mule_brings_the_pay_of_a_mission_twice()
    {
        OpenTheZoo("zoo");
        Give("zebra6");
        // At 100 the extra equals the pay itself, so a mission worth 300 brings 600.
        ShopManager.Instance.missionMuleExtra!.Ratio = 100;
        Ride();
        var slot = MissionManager.Instance.GetActiveMissionController()!.trackedMissions[0];
        slot.OnComplete();
        int pay = slot.missionInstance!.missionValue, before = Economy.CurrentMoney;
        Assert.True(MissionManager.Instance.RewardMission(slot.slotIdx, resolveRewards: true));
        Assert.Equal(before + 2 * pay, Economy.CurrentMoney);
    }

    [Fact]
    public void The_fish_knows_a_way_through_the_rough_sea()
    {
        OpenTheZoo("late");
        Economy.PurchaseGoldfish(false);
        PlayUntil(static () => ZooAirshipManager.Instance.GetAirship() is { currentState: ZooAirshipState.INTERACTABLE }, atMost: 10);
        bool arrived = false;
        State.TransitionZooToZoo(ZooAirshipType.OCEAN, () => arrived = true);
        PlayUntil(() => arrived && ZooAirshipManager.Instance.GetAirship() is { currentState: ZooAirshipState.INTERACTABLE }, atMost: 30);
        var sea = EnergyManager.Instance;
        // With the timer started and no charges left, the ocean is closed to an ordinary ride, and
        // only the goldfish offers a way in.
        EventTimer.Instance.StartEventTimer("oceanPlayTimestamp");
        sea.OceanGameCharges = 0;
        Assert.Equal(ActionButtonType.OceanCooldownGoldfish, sea.PlayOrWait());
        // The button has to take over the new state before it is clicked. The ride then costs
        // exactly one goldfish charge.
        sea.UpdatePlayButtonState();
        int left = sea.GoldfishCharges;
        sea.oceanPlayGoldfishButton!.Get<Button>()!.Click.Invoke();
        PlayUntil(static () => Rider.state == PlayerState.riding && State.gameState == GameState.Game, atMost: 30);
        Assert.Equal((Area.ocean, left - 1), (LevelSpawner.Instance.LoadedArea, sea.GoldfishCharges));
    }
}
