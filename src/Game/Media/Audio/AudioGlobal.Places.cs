namespace Trovano;

// How the sound changes when the player goes from one place to another.
public sealed partial class AudioGlobal
{
    const float AnimalsInZoo = -2, AnimalsInRun = -6;

    public static void TitleScreen()
    {
        Sounds.Post("AmbWind");
        Sounds.Post("MusicTitle");
    }

    public static void GameStart()
    {
        Sounds.Stop("MusicTitle");
        Sounds.Post("UIConfirm");
        StartMusicZoo(ZooAirshipType.REGULAR, 0);
    }

    public static void TutorialStart()
    {
        Sounds.Stop("MusicTitle");
        Sounds.SetMixer(Faders.Animals, AnimalsInRun);
        Sounds.Post("AmbFarm");
        Sounds.Post("MusicTutorial");
        Sounds.Stop("AmbWind");
    }

    public static void TutorialToGame()
    {
        Sounds.Stop("AmbFarm");
        Sounds.Stop("MusicTutorial");
        Sounds.SetMixer(Faders.Animals, AnimalsInRun);
        StartHurlstorm();
    }

    /// <summary>Changes to the sounds of a land, when the airship flings the rider down to it or a hunt leads him there.</summary>
    public static void StartHurlstorm()
    {
        if (WorldToLoad() is not { } world) return;
        LeaveShip();
        LeaveLand();
        string? ambience = world.area switch
        {
            Area.Savannah or Area.outback => "AmbSavannah",
            Area.jungle or Area.jurassic => "AmbJungle",
            Area.alpine or Area.olympus => "AmbAlpine",
            Area.ocean => "AmbUnderwater",
            _ => null,
        };
        if (ambience is not null) Sounds.Post(ambience);
    }

    public static void ZooToGame()
    {
        Here?.StopRoutines();
        StopLoudPunters();
        StopMusicZoo();
        StopMusicExtras();
        Sounds.SetMixer(Faders.Animals, AnimalsInRun);
        StartMusicGame(1);
    }

    static void LeaveLand()
    {
        Sounds.Stop("AmbSavannah");
        Sounds.Stop("AmbJungle");
        Sounds.Stop("AmbAlpine");
        Sounds.Stop("AmbUnderwater");
    }

    /// <summary>Stops the sounds of all places with their scene. Otherwise the savannah would still be heard in a zoo that is opened again.</summary>
    public override void OnDestroy()
    {
        foreach (string sound in (ReadOnlySpan<string>)[currentMusicEvent, "MusicTitle", "MusicTutorial", "AmbFarm"]) Sounds.Stop(sound);
        StopMusicZoo();
        LeaveLand();
        LeaveShip();
        Sounds.Snapshot("unpaused", 0);
        base.OnDestroy();
    }

    static readonly ZooAirshipType[] ships = [ZooAirshipType.REGULAR, ZooAirshipType.OCEAN, ZooAirshipType.SPACE];

    /// <summary>The background sound of a ship: wind, the deep sea, or a humming hull in space.</summary>
    static string AmbienceOf(ZooAirshipType ship) => ship switch
    {
        ZooAirshipType.OCEAN => "AmbWhale",
        ZooAirshipType.SPACE => "AmbStars",
        _ => "AmbWind",
    };

    public static void BoardShip(ZooAirshipType ship)
    {
        LeaveShip();
        Sounds.Post(AmbienceOf(ship));
    }

    static void LeaveShip()
    {
        foreach (var ship in ships) Sounds.Stop(AmbienceOf(ship));
    }

    public static void GameToGame(Area loadedArea)
    {
        if (Here is not { } audio) return;
        Sounds.Stop(audio.currentMusicEvent);
        string? next = GM.Instance.activeWorldState == ActiveWorldState.Special_Boss ? "MusicBoss" : ThemeManager.Instance.GetGameMusicId();
        if (string.IsNullOrEmpty(next)) next = MusicOf(loadedArea);
        if (string.IsNullOrEmpty(next)) return;
        audio.currentMusicEvent = next;
        audio.PlayNext(StartMusicAfterDelay(next, 0, true));
    }

    public static void GameToZoo(ZooAirshipBase? airship)
    {
        if (!airship.Alive) return;
        StopLoveCounter();
        SwitchToUnpaused(2);
        StartMusicZoo(ZooAirshipManager.Instance.lastAirshipLoaded, AfterOutro);
        ConcludeMusic();
        LeaveLand();
        Sounds.SetMixer(Faders.Animals, AnimalsInZoo);
        BoardShip(ZooAirshipManager.Instance.lastAirshipLoaded);
    }
}
