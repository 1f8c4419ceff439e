namespace Trovano;

// Which music plays, and how one piece gives way to the next.
public sealed partial class AudioGlobal
{
    /// <summary>Until the run that was left has played its last bars, until an airship has turned round, and until the dust of a fall has settled.</summary>
    const float AfterOutro = 3.312f, BetweenAirships = .923f, BeforeResults = 2;

    public string currentMusicEvent = "MusicSavannah";
    public float musicExtrasVolTarget = Silent, musicExtrasVolCurrent, musicExtrasTransitionSpeed = 4;
    const float ExtrasHeard = -8;
    Routine? music;

    /// <summary>Music that belongs to a single screen.</summary>
    public sealed class SpecialMusicEvent(string eventName)
    {
        public static readonly SpecialMusicEvent MusicNewbieDailyOffer = new("MusicNewbieDailyOffer");

        public readonly string EventName = eventName;
    }

    public static void StartMusicGame(float delay)
    {
        if (Here is not { } audio || WorldToLoad() is not { } world) return;
        string? theme = ThemeManager.Instance.GetGameMusicId();
        audio.currentMusicEvent = string.IsNullOrEmpty(theme) ? MusicOf(world.area) : theme;
        if (audio.currentMusicEvent == "") return;
        if (delay != 0)
        {
            audio.PlayNext(StartMusicAfterDelay(audio.currentMusicEvent, delay, false));
            return;
        }
        if (!Sounds.IsPlaying(audio.currentMusicEvent)) Sounds.Post(audio.currentMusicEvent);
        Sounds.SetSwitch(audio.currentMusicEvent, "Loop");
    }

    static WorldMeta? WorldToLoad() =>
        WorldManager.Instance.GetWorldToLoad(ZooAirshipManager.Instance.lastAirshipLoaded, GM.Instance.activeWorldState);

    public static string? GetGameMusicForArea(Area area)
    {
        string? piece = area switch
        {
            Area.Tutorial => "MusicTutorial",
            Area.Savannah => "MusicSavannah",
            Area.jungle => "MusicJungle",
            Area.alpine or Area.arctic => "MusicAlpine",
            Area.outback => "MusicOutback",
            Area.jurassic => "MusicJurassic",
            Area.olympus => "MusicOlympus",
            Area.insect => "MusicInsect",
            Area.greatwall => "MusicChinese",
            Area.ocean => "MusicUnderwater",
            _ => null,
        };
        if (piece is null) Log.Error(area + " has no music string associated with it!");
        return piece;
    }

    /// <summary>Where two lands share a piece, each has an arrangement of its own.</summary>
    static string MusicOf(Area area)
    {
        if (GetGameMusicForArea(area) is not { } piece) return "";
        Sounds.SetSwitch(piece, area.ToString());
        return piece;
    }

    /// <summary>To be run as a routine.</summary>
    public static Steps StartMusicAfterDelay(string eventName, float delay, bool noIntro)
    {
        yield return Seconds(delay);
        Sounds.Post(eventName);
        if (noIntro) yield break;
        Sounds.SetSwitch(eventName, "Intro");
        yield return Seconds(.5f);
        Sounds.SetSwitch(eventName, "Loop");
    }

    /// <summary>Only one piece waits to begin. Two of them would play over each other for the rest of the game.</summary>
    void PlayNext(Steps steps)
    {
        music?.Stop();
        music = Run(steps);
    }

    public static string GetZooAirShipMusic(ZooAirshipType zooType) => zooType switch
    {
        ZooAirshipType.SPACE => "MusicSpaceZoo",
        ZooAirshipType.OCEAN => "MusicOceanZoo",
        _ => "MusicZoo",
    };

    public static void StartMusicZoo(ZooAirshipType destinationAirship, float delay) => StartMusic(GetZooAirShipMusic(destinationAirship), delay);

    static void StartMusic(string eventName, float delay)
    {
        if (delay == 0) Sounds.Post(eventName);
        else Here?.PlayNext(StartMusicAfterDelay(eventName, delay, false));
    }

    /// <summary>A cruise takes the music of its first ship along to the others.</summary>
    public static void StopMusicZoo()
    {
        Here?.music?.Stop();
        foreach (var ship in ships) Sounds.Stop(GetZooAirShipMusic(ship));
    }

    public static void ChangeMusicZoo(ZooAirshipType destinationAirship)
    {
        StopMusicZoo();
        StartMusicZoo(destinationAirship, BetweenAirships);
    }

    public static void StartSpecialMusic(SpecialMusicEvent specialMusicEvent, float delay)
    {
        StopMusicZoo();
        StartMusic(specialMusicEvent.EventName, delay);
    }

    public static void StopSpecialMusic(SpecialMusicEvent specialMusicEvent)
    {
        Here?.music?.Stop();
        Sounds.Stop(specialMusicEvent.EventName);
    }

    public static void ConcludeMusic()
    {
        if (Here is { currentMusicEvent: not "" } audio) Sounds.SetSwitch(audio.currentMusicEvent, "Outro");
    }

    const string Results = "MusicResults";
    string musicOfTheRide = "";

    /// <summary>The run is over and its coins are counted. Whatever leads away from the results ends this music too.</summary>
    public static void StartMusicResults()
    {
        if (Here is not { currentMusicEvent: not Results } audio) return;
        ConcludeMusic();
        (audio.musicOfTheRide, audio.currentMusicEvent) = (audio.currentMusicEvent, Results);
        audio.PlayNext(StartMusicAfterDelay(Results, BeforeResults, false));
    }

    /// <summary>From the results back into the same ride: a hunt sounds as it did before.</summary>
    public static void RideAgain()
    {
        if (Here is not { currentMusicEvent: Results } audio) return;
        Sounds.Stop(Results);
        audio.currentMusicEvent = audio.musicOfTheRide;
        if (audio.currentMusicEvent != "") audio.PlayNext(StartMusicAfterDelay(audio.currentMusicEvent, 0, true));
    }

    /// <summary>The part of the zoo's music that only plays while guests are on board.</summary>
    public static void StartMusicExtras() => SetMusicExtras(ExtrasHeard);

    public static void StopMusicExtras() => SetMusicExtras(Silent);

    static void SetMusicExtras(float level)
    {
        Here?.musicExtrasVolTarget = level;
    }

    void FadeMusicExtras()
    {
        if (musicExtrasVolCurrent == musicExtrasVolTarget) return;
        musicExtrasVolCurrent += (musicExtrasVolTarget - musicExtrasVolCurrent) * Math.Clamp(Time.Step * musicExtrasTransitionSpeed, 0, 1);
        Sounds.SetMixer(Faders.MusicExtras, musicExtrasVolCurrent);
    }
}
