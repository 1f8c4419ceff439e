using Engine.Sound;

namespace Engine;

/// <summary>
/// Plays sounds and music by the names of their events. A sound plays everywhere or at an object, which it then follows. Without a loudspeaker
/// all methods behave the same, so the game takes the same course whether it is heard or not.
/// </summary>
public static class Sounds
{
    static readonly Lazy<SoundBank> bank = new(() => new SoundBank());
    static readonly PerGame<Soundscape> scape = new(() => new Soundscape(bank.Value, orders));
    static Orders? orders;

    static Sounds()
    {
        Loop.LayingOut += static () => scape.Value.Follow(Listener.Live?.Object);
        Loop.FrameEnded += static () => orders?.Send();
    }

    internal static SoundBank Bank => bank.Value;
    internal static SoundListener? Listener { get; set; }

    /// <summary>The names of all sounds and pieces of music.</summary>
    public static IEnumerable<string> Names => Bank.Names;

    /// <summary>Whether there is a sound or a piece of music of this name.</summary>
    public static bool Has(string ev) => Bank.Find(ev) is not null;

    /// <summary>Refuses the name of a sound in a content file if there is no such sound.</summary>
    public static void Require(string ev, object record)
    {
        if (!Has(ev)) throw Content.Unknown("sound", ev, Names, record);
    }

    /// <summary>For a content check: the mixing desk in this file must have exactly the faders and scenes that the game uses.</summary>
    public static void RequireOfMixer(string path, string[] faders, string[] scenes) => Desk.Read(path, Content.Text(path)!).Require(faders, scenes);

    /// <summary>For a content check: the recipes in this file may depend only on numbers and states that the game has.</summary>
    public static void RequireOfRecipes(string path, IReadOnlySet<string> names) => SoundChecks.RequireNamesOfTheGame(path, names);

    /// <summary>Starts a sound. If it is a loop and plays there already, nothing happens.</summary>
    public static void Post(string ev, GameObject? at = null) => scape.Value.Post(ev, at);

    /// <summary>Stops a sound at this object, or everywhere if none is given.</summary>
    public static void Stop(string ev, GameObject? at = null) => scape.Value.Stop(ev, at);

    public static bool IsPlaying(string ev, GameObject? at = null) => scape.Value.IsPlaying(ev, at);

    /// <summary>Goes to the "Intro", "Loop" or "Outro" of music, or chooses which of its sounds or arrangements an event plays.</summary>
    public static void SetSwitch(string ev, string state, GameObject? at = null) => scape.Value.SetSwitch(ev, state, at);

    /// <summary>
    /// Sets the pitch from 0 to 3, where 1 is that of the recipe. It changes the loop that plays there. If there is none, it is for the next
    /// start of the sound.
    /// </summary>
    public static void SetPitch(string ev, float pitch, GameObject? at = null) =>
        scape.Value.Tune(ev, at, Math.Clamp(pitch, 0, 3), null);

    /// <summary>
    /// Sets the volume, where 1 is that of the recipe. It changes the loop that plays there. If there is none, it is for the next start of the
    /// sound.
    /// </summary>
    public static void SetVolume(string ev, float volume, GameObject? at = null) =>
        scape.Value.Tune(ev, at, null, MathF.Max(0, volume));

    /// <summary>Sets a number that changes a sound while it plays, such as the speed of an engine.</summary>
    public static void SetParameter(string ev, string name, float value, GameObject? at = null) =>
        scape.Value.SetParameter(ev, name, value, at);

    /// <summary>Sets a fader of the mixing desk: a volume in decibels (-80 is silent) or a cut-off in hertz.</summary>
    public static void SetMixer(string name, float value) => scape.Value.SetMixer(name, value);

    public static float GetMixer(string name) => scape.Value.GetMixer(name);

    /// <summary>Changes the volume of everything to that of "unpaused", "paused" or "advert", over this many seconds of real time.</summary>
    public static void Snapshot(string name, float seconds) => scape.Value.SetScene(name, seconds);

    /// <summary>
    /// Called with everything that this game plays, as text: "BarkLion 2" with its pitch, "MusicZoo Outro", "stop AmbWind", "scene paused". Tests use it.
    /// </summary>
    public static Action<string>? Diary { get => scape.Value.Diary; set => scape.Value.Diary = value; }

    /// <summary>Writes a WAV file for each of these sounds and pieces of music, or for all of them.</summary>
    public static void WriteWavs(string folder, IReadOnlyCollection<string>? names = null)
    {
        Directory.CreateDirectory(folder);
        Parallel.ForEach((names ?? [.. Bank.Names]).Select(Bank.Find).OfType<SoundEvent>(),
            known => Wavs.Write(Bank, known, Path.Combine(folder, known.Name + ".wav")));
    }

    /// <summary>Connects the loudspeaker. What the game plays is sent to it at the end of each frame.</summary>
    internal static void Connect(Orders listener) => scape.Value.Connect(orders = listener);

    internal static void Disconnect() => scape.Value.Connect(orders = null);
}
