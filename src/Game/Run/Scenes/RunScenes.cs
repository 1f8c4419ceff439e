namespace Trovano;

/// <summary>Rides without the screens over them. The bot's finger plays.</summary>
sealed class RunScenes : GameScenes
{
    [Scene] void Farm() => Ride(Area.Tutorial, seconds: 8);
    [Scene] void Plain() => RideOn("buffalo0", headStart: 0, seed: 11);
    [Scene] void IntoTheCanyon() => Ride(Area.Savannah, seconds: 4.5f, headStart: 820);
    [Scene] void Canyon() => RideOn("elephant0", headStart: 1010, seed: 43);
    [Scene] void Waterhole() => RideOn("zebra0", headStart: 2010, seed: 20);
    [Scene] void Grove() => RideOn("lion0", headStart: 3010, seed: 17);
    [Scene] void Embers() => RideOn("buffalo0", headStart: 4010, seed: 1);

    [Scene] void Jungle() => Ride(Area.jungle, seconds: 4);
    [Scene] void Alpine() => Ride(Area.alpine, seconds: 4);
    [Scene] void Outback() => Ride(Area.outback, seconds: 4);
    [Scene] void Arctic() => Ride(Area.arctic, seconds: 3.5f);
    [Scene] void Jurassic() => Ride(Area.jurassic, seconds: 4);
    [Scene] void Olympus() => Ride(Area.olympus, seconds: 4);
    [Scene] void Insect() => Ride(Area.insect, seconds: 4);
    [Scene] void GreatWall() => Ride(Area.greatwall, seconds: 4);
    [Scene] void Ocean() => Ride(Area.ocean, seconds: 2.1f);

    [Scene]
    void OlympusWide()
    {
        Size = (1600, 900);
        Ride(Area.olympus, seconds: 4);
    }

    /// <summary>The savannah as a new player first sees it.</summary>
    [Scene] void FirstRide()
    {
        Ride(Area.Savannah, seconds: 3, steedId: "buffalo0");
        Show(new GameObject("lesson").And<AsksForAZebra>());
    }

    /// <summary>The flag where the player's farthest ride ended.</summary>
    [Scene] void BestDistance()
    {
        Ride(Area.Savannah, seconds: 4);
        LevelSpawner.Instance.bestDistances[(int)Area.Savannah].Value = 140;
    }

    /// <summary>The highest point of a jump, with an animal in reach of the lasso.</summary>
    [Scene] void InTheAir()
    {
        Ride(Area.Savannah, seconds: 4);
        Show(new GameObject("release").And<LetsGo>());
    }

    /// <summary>As fast as a ride gets after three minutes.</summary>
    [Scene] void FullSpeed()
    {
        Ride(Area.Savannah, seconds: 3);
        Show(new GameObject("spurs").And<Hurries>());
    }

    /// <summary>Rides through the savannah on one steed. The picture is taken at the first clear view. The seed decides what comes.</summary>
    void RideOn(string steedId, float headStart, ulong seed)
    {
        const float atTheLatest = 10, aFewFrames = 0.05f;
        World.Seed(seed);
        Ride(Area.Savannah, atTheLatest, headStart, steedId);
        Scene.First<PlayingFinger>()!.staysOn = true;
        Show(new GameObject("view").And<ClearView>(view => view.Found = () => Seconds = (float)Time.Real + aFewFrames));
    }

    void Ride(Area area, float seconds, float headStart = 0, string? steedId = null)
    {
        OpenGame();
        Show(new GameObject("run").And<QuickRun>(run => (run.area, run.headStart, run.steedId) = (area, headStart, steedId)));
        Show(new GameObject("finger").And<PlayingFinger>());
        Scene.First<UIController>()!.Object.Find("CANVAS")!.On = false;
        Seconds = seconds;
    }

    sealed class Hurries : Component
    {
        public override void OnUpdate() => Player.Existing?._speedScale = Player.Instance.speedScaleMax;
    }

    sealed class AsksForAZebra : Component
    {
        public override void OnStart() => TutorialController.Instance.SetTutorialState(eTutorialState.Savannah);
    }

    /// <summary>Jumps after a second, and pauses near the top of the flight when an animal is in reach of the lasso.</summary>
    sealed class LetsGo : Component
    {
        const float RidesFor = 1, NearTheTop = 4;

        public override void OnUpdate()
        {
            if (Player.Existing is not { state: PlayerState.riding or PlayerState.flying } rider) return;
            var finger = Scene.First<PlayingFinger>()!;
            (finger.staysOn, finger.Enabled) = (true, rider.runTimer < RidesFor);
            if (!finger.Enabled) Input.Feed(0, default, down: false);
            if (rider.yVelocity > NearTheTop || rider.landingRange?.targetedAnimal is null) return;
            TimeManager.Instance.Pause();
            Enabled = false;
        }
    }
}
