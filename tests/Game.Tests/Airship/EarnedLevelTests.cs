using Trovano;

namespace Game.Tests.Airship;

/// <summary>The ships of the sea and of space: what earns their levels, and what they are spent on.</summary>
public sealed class EarnedLevelTests : ShipGame
{
    const int AllWorldsOpen = 24;

    static ZooAirshipUpgradeControllerOcean Sea => Airships.GetUpgradeControllerTyped<ZooAirshipUpgradeControllerOcean>(ZooAirshipType.OCEAN)!;
    static ZooAirshipUpgradeControllerSpace Stars => Airships.GetUpgradeControllerTyped<ZooAirshipUpgradeControllerSpace>(ZooAirshipType.SPACE)!;
    static List<ZooAirshipSpaceUI_UpgradeBarBase> Choices => Scene.First<ZooAirshipSpaceUI_UpgradePanel>()?.availableUpgradeBars ?? [];

    /// <summary>The player stands on that ship, with all animals of its worlds that it has room for.</summary>
    static void BoardFarther(ZooAirshipType type, params string[] animals)
    {
        Grow(AllWorldsOpen);
        Own(animals);
        Ships.UnloadAirship();
        Frames(2);
        Ships.LoadAirship(type, ZooTransitionReason.None);
        Ship.currentState = ZooAirshipState.INTERACTABLE;
        Eye.ResetCameraToDefaultPos();
    }

    static string[] AnimalsOf(Area area) => [.. WorldManager.Instance.GetWorldMetaByArea(area)!.worldAnimalMeta!.animalsMeta.Select(static s => s.animalVariantsMeta[0].id)];

    static void Dive(float metres)
    {
        GM.Instance.finalRunDist = metres;
        Sea.OnGameEnd();
    }

    [Fact]
    public void ADiveEarnsOnePearlAndKeepsTheRest()
    {
        Sea.TargetDistances = [500, 800];
        Dive(500);
        Assert.Equal((0, 500), (Sea.PendingUpgradeCount, Sea.DistanceProgress));
        Dive(900);
        Assert.Equal((1, 900, 0), (Sea.PendingUpgradeCount, Sea.DistanceProgress, Sea.RemainingDistance));
        Dive(0);
        Assert.Equal((2, 100, 700), (Sea.PendingUpgradeCount, Sea.DistanceProgress, Sea.RemainingDistance));
    }

    [Fact]
    public void AFullSetOfMissionsEarnsALevelHoweverQuicklyThePlayerGoesOn()
    {
        BoardFarther(ZooAirshipType.SPACE, AnimalsOf(Area.jurassic));
        var missions = MissionManager.Instance.GetActiveMissionController()!;
        missions.OnAreaChanged();
        Assert.Equal(3, missions.TrackedMissionCount);
        foreach (var slot in missions.trackedMissions) slot.OnComplete();
        int earned = Stars.PendingUpgradeCount;
        var screen = UIController.Instance.missionRewardScreen!;
        screen.Object.On = true;
        UIController.Instance.Run(screen.ShowMissions());
        screen.Continue();
        PlayUntil(() => !screen.Object.On, atMost: 5);
        Assert.Equal((earned + 1, 3), (Stars.PendingUpgradeCount, missions.TrackedMissionCount));
    }

    [Fact]
    public void ThreePearlsImproveThreeTanksAndTheShipGrows()
    {
        BoardFarther(ZooAirshipType.OCEAN, AnimalsOf(Area.ocean));
        Sea.PendingUpgradeCount = 3;
        int pens = Owned.GetTotalUpgradeCount(Area.ocean);
        var ship = (ZooAirshipFarther)Ship;
        ship.Run(ship.CheckForUpgrades(Sea));
        for (int i = 0; i < 3; i++)
        {
            PlayUntil(static () => Choices.Count > 0, atMost: 10);
            Assert.Equal(3, Choices.Cast<ZooAirshipSpaceUI_UpgradeBarEnclosures>().Select(static bar => bar.AnimalToUpgrade).Distinct().Count());
            Choices[i].SelectUpgrade();
            Wait(0.2f);
        }
        PlayUntil(static () => Ship.GetEnclosureForAnimalMeta(Species(GenusName.seahorse)) is not null && Ship.currentState == ZooAirshipState.INTERACTABLE, atMost: 20);
        Assert.Equal((0, 3, pens + 3, 1), (Sea.PendingUpgradeCount, Sea.TotalUpgradeCount, Owned.GetTotalUpgradeCount(Area.ocean), Sea.GetAreaUpgradeLevel(Area.ocean)));
        NothingWentWrong();
    }

    [Fact]
    public void WithNothingToImproveTheArrivalEndsAndThePearlIsKept()
    {
        BoardFarther(ZooAirshipType.OCEAN, "clownfish0");
        while (!Owned.IsGenusMaxLevel(Species(GenusName.clownfish))) Owned.UpgradeGenus(GenusName.clownfish, true);
        Sea.PendingUpgradeCount = 1;
        Arrive();
        Assert.Equal(1, Sea.PendingUpgradeCount);
        // It waits for long, and the player is still told of his visitors.
        MissionOfferBars.Instance.OnEndGame();
        Assert.Contains(MissionOfferBars.Instance.GetOfferProposals(0, 9), static offer => offer.type == OfferBarType.readyForNextCruise);

        // All species of the first level are complete: only the ship could grow, and that takes pearls in a tank.
        Own(AnimalsOf(Area.ocean));
        foreach (var species in WorldManager.Instance.GetWorldMetaByArea(Area.ocean)!.worldAnimalMeta!.animalsMeta)
            while (!Owned.IsGenusMaxLevel(species)) Owned.UpgradeGenus(species.genusName, true);
        Assert.True(Sea.IsUpgradePossible(Area.ocean));
        Arrive();
        Assert.Equal(1, Sea.PendingUpgradeCount);

        static void Arrive()
        {
            bool ended = false;
            Ship.Run(Go());
            PlayUntil(() => ended, atMost: 3);

            IEnumerator<Wait> Go()
            {
                yield return Waits.All(((ZooAirshipFarther)Ship).CheckForUpgrades(Sea));
                ended = true;
            }
        }
    }

    /// <summary>Two pens, then the world, then three pens before it grows again.</summary>
    [Fact]
    public void EveryFourthSetOfMissionsLetsTheWorldGrow()
    {
        BoardFarther(ZooAirshipType.SPACE, AnimalsOf(Area.jurassic));
        Stars.shipUpgradeFrequency = 4;
        var choices = new List<char>();
        for (int i = 0; i < 7; i++)
        {
            Stars.OnMissionSetComplete();
            var ship = (ZooAirshipFarther)Ship;
            ship.Run(ship.CheckForUpgrades(Stars));
            PlayUntil(static () => Choices.Count > 0, atMost: 10);
            choices.Add(Choices[0] is ZooAirshipSpaceUI_UpgradeBarShip ? 'W' : 'P');
            Choices[0].SelectUpgrade();
            Wait(0.3f);
            PlayUntil(static () => Ship.currentState == ZooAirshipState.INTERACTABLE, atMost: 20);
        }
        Assert.Equal("PPWPPPW", string.Concat(choices));
        Assert.Equal((0, 7, 2), (Stars.PendingUpgradeCount, Stars.TotalUpgradeCount, Stars.GetAreaUpgradeLevel(Area.jurassic)));
        NothingWentWrong();
    }

    [Fact]
    public void ThreePaidMissionsEarnOneImprovementAndTheNextThreeStandThere()
    {
        BoardFarther(ZooAirshipType.SPACE, AnimalsOf(Area.jurassic));
        BoardFarther(ZooAirshipType.SPACE);
        var missions = MissionManager.Instance.GetMissionController(ZooAirshipType.SPACE)!;
        var first = missions.trackedMissions.Select(static slot => slot.missionInstance).ToArray();
        Assert.Equal(3, first.OfType<Mission>().Count());
        foreach (var slot in missions.trackedMissions) slot.OnComplete();
        Assert.True(Stars.IsUpgradeAvailable());
        Assert.Equal(1, Stars.PendingUpgradeCount);
        Assert.Equal(3, missions.GetTrackedMissionCountForArea(Area.jurassic));
        Assert.Empty(first.Intersect(missions.trackedMissions.Select(static slot => slot.missionInstance)));

        // One whose row has left the table since is nothing that the player could still do.
        OstrixPrefs.SetInt(missions.GetCloudKey(0) + "ID", 1);
        missions.LoadTrackedMissions();
        Assert.Equal((2, 2), (missions.TrackedMissionCount, missions.GetTrackedMissionCountForArea(Area.jurassic)));
    }

    /// <summary>After 75 paid missions there were none left, and the ship never grew again.</summary>
    [Theory]
    [InlineData(Area.jurassic), InlineData(Area.olympus), InlineData(Area.insect), InlineData(Area.greatwall)]
    public void TheStarsNeverRunOutOfMissions(Area area)
    {
        BoardFarther(ZooAirshipType.SPACE, AnimalsOf(area)[..1]);
        WorldManager.Instance.SetSelectedWorld(ZooAirshipType.SPACE, WorldManager.Instance.GetWorldMetaByArea(area));
        var missions = MissionManager.Instance.GetMissionController(ZooAirshipType.SPACE)!;
        missions.OnAreaChanged();
        foreach (int paid in (ReadOnlySpan<int>)[0, 30, 75, 105, 150])
        {
            missions.missionCount.Value = paid;
            foreach (var slot in missions.trackedMissions) slot.OnComplete();
            missions.RewardCompletedMissions();
            Assert.Equal((paid, 3), (paid, missions.TrackedMissionCount));
        }
    }

    [Theory]
    [InlineData(0, 40, 0)]
    [InlineData(2, 40, -2)]
    [InlineData(9, 40, -3)]
    [InlineData(38, 40, -5)]
    [InlineData(40, 40, -7)]
    public void TheStripShowsSevenImprovementsAroundTheNext(int made, int most, int first) => Assert.Equal(first, SpaceMissionProgressUI.FirstPosition(made, most));

    [Fact]
    public void AtTheFourthLevelShipAndNestAreAnnouncedOneAfterTheOtherAndOnlyOnce()
    {
        Regular.UnlockedAreaIdx.Value = 1;
        Regular.UpdateAreaLevel(1, 3);
        Ships.Run(Ships.OnZooUpgrade());
        foreach (string news in (string[])["noticeOcean", "noticeBreeding"])
        {
            Frames(3);
            var notice = Scene.Root.All<UnlockNotice>().Single();
            Assert.Contains(notice.Object.All<Text>(), text => text.Term == news);
            notice.Close();
            PlayUntil(() => !notice.Alive, atMost: 2);
        }
        Ships.Run(Ships.OnZooUpgrade());
        Frames(5);
        Assert.Empty(Scene.Root.All<UnlockNotice>());
        Assert.Equal(EnergyManager.Instance.cannisterMaximum / 2, EnergyManager.Instance.Cannisters);
        Assert.NotNull(Ship.ConstructBreedingEnclosure());
        NothingWentWrong();
    }

    [Fact]
    public void TheClownfishIsGivenOnceAndRiddenFirst()
    {
        BoardFarther(ZooAirshipType.OCEAN);
        BoardFarther(ZooAirshipType.OCEAN);
        Assert.Equal((1, "clownfish0"), (Owned.GetGenusAnimalCount(GenusName.clownfish), Owned.GetStartingAnimal()!.id));
        Assert.IsType<ZooAirshipOcean>(Ship);
    }

    /// <summary>So that the pens grow together.</summary>
    [Fact]
    public void AGrownPenIsOfferedLessOften()
    {
        Own("clownfish0");
        foreach (var (level, weight) in ((int, float)[])[(0, 1), (1, 0.4f), (2, 0.16f)])
        {
            while (Owned.GetGenusUpgradeLevel(GenusName.clownfish) < level) Owned.UpgradeGenus(GenusName.clownfish, true);
            Assert.Equal(weight, ZooAirshipSpaceUI_UpgradePanel.Weight(Species(GenusName.clownfish)), 0.001f);
        }
    }

    [Fact]
    public void TheGeneratorAmongTheStarsLeadsToMoreEnergy()
    {
        BoardFarther(ZooAirshipType.SPACE, AnimalsOf(Area.jurassic));
        Ship.airshipBack!.Find("zoo_generator")!.Get<ObjectButton>()!.InvokeOnClicked();
        Frames(5);
        Assert.True(UIController.Instance.shopUI!.ContentOf(ShopUI.PageTarget.Energy)!.Shown);
        NothingWentWrong();
    }

    [Fact]
    public void FishSwimTwoToFourAboveTheFloorAndThrowTheirShadowOnIt()
    {
        BoardFarther(ZooAirshipType.OCEAN, AnimalsOf(Area.ocean));
        PlayUntil(static () => Pen(GenusName.clownfish).animalList.Count > 0, atMost: 20);
        for (int second = 0; second < 10; second++)
        {
            Wait(1);
            foreach (var fish in Pen(GenusName.clownfish).animalList)
            {
                Assert.InRange(fish.Position.Y - Pen(GenusName.clownfish).Position.Y, 2, 4);
                Assert.Contains(fish.Object.All<MeshRenderer>(), static mesh => mesh.CastsShadow);
            }
        }
    }

    [Fact]
    public void AShipLooksAsGrownAsItsShareOfAllLevels() => Assert.Equal(3, ZooAirshipFarther.VisualLevel(7, looks: 10, levels: 20));
}
