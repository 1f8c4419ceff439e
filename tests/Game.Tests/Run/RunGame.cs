namespace Game.Tests.Run;

/// <summary>A run that was started without the zoo's buttons, with a finger on the screen.</summary>
public abstract class RunGame : FreshGame
{
    protected static Player Rider => Player.Instance;
    protected static LevelSpawner Track => LevelSpawner.Instance;

    protected static void BeginRun(Area area = Area.Savannah, float headStart = 0, ActiveWorldState state = ActiveWorldState.Normal)
    {
        EnterTheZoo();
        SetOut(area, headStart, state);
    }

    /// <summary>Starts from the zoo as it is now.</summary>
    protected static void SetOut(Area area = Area.Savannah, float headStart = 0, ActiveWorldState state = ActiveWorldState.Normal)
    {
        GM.Instance.activeWorldState = state;
        var run = new GameObject("run").And<QuickRun>(r => (r.area, r.headStart) = (area, headStart));
        Scene.Add(run);
        Hold();
        PlayUntil(() => run.Get<QuickRun>()!.IsRunning, atMost: 10);
        // Nothing harms the rider in his first seconds. This ends them.
        Rider.startImmunityTimer = Rider.startImmunityTimerMax;
    }

    protected static void Hold(float x = 0.5f) => Input.Feed(0, new(Screen.Width * x, Screen.Height * 0.4f), down: true);
    protected static void Release() => Input.Feed(0, new(Screen.Width * 0.5f, Screen.Height * 0.4f), down: false);

    /// <summary>Uses up its patience, or the strength that some species have instead.</summary>
    protected static void Tire(Animal animal)
    {
        if (animal is AnimalStopper stopper) stopper.energy = 0;
        else if (animal is AnimalTurtle turtle) turtle.energy = 0;
        else if (animal is AnimalSmallVaulter vaulter) vaulter.energy = 0;
        else animal.angerTimer = MathF.Min(animal.angerTimer, 0);
    }

    protected static void Play(float seconds)
    {
        for (double end = Time.Now + seconds; Time.Now < end;) Loop.Frame();
    }

    /// <summary>The gaps lie here, in metres from the near end of the promenade, and 12 metres to each side.</summary>
    protected const float AmidTheGaps = 36;

    /// <summary>Starts a run on the sky road and rides to its promenade, where the floor is missing at both sides.</summary>
    protected static GameObject Promenade()
    {
        BeginRun(Area.olympus, headStart: 1010);
        var zone = Track.currentWorld!.activeZones[1];
        zone.levelChunks = [zone.levelChunks.Single(static piece => piece.Object.Name == "promenade")];
        Track.nextChunk = null;
        LeadAlong(600, step: 8);
        return Track.currentBlocks.FindLast(static block => block.combinedInstance?.Name == "promenade [CMC]").combinedInstance!;
    }

    /// <summary>The herd would get in the way of the test.</summary>
    protected static void SendHerdAway()
    {
        AnimalSpawner.Instance.Enabled = false;
        foreach (var animal in Herd()) Pools.Return(animal.Object);
    }

    protected static List<Animal> Herd()
    {
        var herd = new List<Animal>();
        Scene.GetAll(herd);
        return herd.FindAll(animal => animal != Rider.steed && animal.state != AnimalState.waitingForRecycle);
    }

    protected static Animal Place(string variant, float ahead, float across = 0) => Place(AnimalManager.Instance.GetAnimalVariant(variant)!, ahead, across);

    static Animal Place(AnimalVariantMetaBase variant, float ahead, float across = 0) =>
        AnimalSpawner.Instance.SpawnAnimal(variant, new(Rider.Position.X + across, 0, Rider.Position.Z + ahead), 0, true)!;

    /// <summary>The new steed is not being tamed, and passes through obstacles.</summary>
    protected static Animal Mount(string variant) => Mount(AnimalManager.Instance.GetAnimalVariant(variant)!);

    protected static Animal Mount(AnimalVariantMetaBase variant)
    {
        var (left, animal) = (Rider.steed!, Place(variant, ahead: 0));
        // Birds and hunters are placed far behind the rider.
        animal.Position = left.Position with { Y = 0 };
        left.LeaveAnimal(crashed: false, playCrashAnim: false);
        Rider.Ride(animal, startingAnimal: false);
        left.RecycleAnimal();
        // A catch would stop time.
        AnimalCaptureController.Instance.CancelCapturing();
        animal.frontCollider!.Object.On = false;
        return animal;
    }

    protected static void KeepToTheMiddle(Animal animal) => animal.Position = animal.Position with { X = Track.GetPathStateAt(animal.Position.Z).pathMiddle };

    /// <summary>Moves the steed along the middle of the track. Whatever stands there does not stop it.</summary>
    /// <param name="speed">In metres a second. Without it, a frame takes a sixtieth of a second whatever the step.</param>
    protected static void LeadAlong(float metres, Action? eachStep = null, float step = 4, float? speed = null)
    {
        SendHerdAway();
        var steed = Rider.steed!;
        steed.Enabled = steed.frontCollider!.Object.On = false;
        for (float end = steed.Position.Z + metres; steed.Position.Z < end;)
        {
            float z = steed.Position.Z + step;
            steed.Position = new(Track.GetPathStateAt(z).pathMiddle, 0, z);
            Hold();
            Loop.Frame(speed is { } told ? step / told : 1 / 60f);
            eachStep?.Invoke();
        }
    }
}
