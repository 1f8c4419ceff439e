namespace Trovano;

// Which music is played, and how it changes from one piece to another.
public sealed partial class AudioGlobal
{
    /// <summary>
    /// Waiting times in seconds: until the last bars after a run are over, until one airship has replaced another, and until the results after a
    /// fall.
    /// </summary>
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

    /// <summary>Gives each land its own arrangement, where two lands share a piece.</summary>
    static string MusicOf(Area area)
    {
        if (GetGameMusicForArea(area) is not { } piece) return "";
        Sounds.SetSwitch(piece, area.ToString());
        return piece;
    }

    /// <summary>A routine, to be run by whoever needs it.</summary>
    public static Steps StartMusicAfterDelay(string eventName, float delay, bool noIntro)
    {
        yield return Seconds(delay);
        Sounds.Post(eventName);
        if (noIntro) yield break;
        Sounds.SetSwitch(eventName, "Intro");
        yield return Seconds(.5f);
        Sounds.SetSwitch(eventName, "Loop");
    }

    /// <summary>Only one piece may wait to begin. Otherwise two would play at the same time until the game ends.</summary>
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

    /// <summary>Stops the music of all ships, because during a cruise the first ship's music also plays on the others.</summary>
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

    /// <summary>Begins the music of a run's results. It ends when the player leaves them in any way.</summary>
    public static void StartMusicResults()
    {
        if (Here is not { currentMusicEvent: not Results } audio) return;
        ConcludeMusic();
        (audio.musicOfTheRide, audio.currentMusicEvent) = (audio.currentMusicEvent, Results);
        audio.PlayNext(StartMusicAfterDelay(Results, BeforeResults, false));
    }

    /// <summary>Returns to the ride's music when the player begins the same ride again from the results, so that a hunt sounds as it did before.</summary>
    public static void RideAgain()
    {
        if (Here is not { currentMusicEvent: Results } audio) return;
        Sounds.Stop(Results);
        audio.currentMusicEvent = audio.musicOfTheRide;
        if (audio.currentMusicEvent != "") audio.PlayNext(StartMusicAfterDelay(audio.currentMusicEvent, 0, true));
    }

    /// <summary>Turns on the part of the zoo's music that is only played while visitors are on board.</summary>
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
