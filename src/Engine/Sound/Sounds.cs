using Engine.Sound;

namespace Engine;

/// <summary>
/// Everything that is heard, asked for by the name of its event. An event is posted everywhere or at an object, which it follows.
/// Without a loudspeaker all of it answers the same, so the game plays on as if it were heard.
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

    /// <summary>All events that the bank answers to.</summary>
    public static IEnumerable<string> Names => Bank.Names;

    /// <summary>Whether the bank knows an event of this name.</summary>
    public static bool Has(string ev) => Bank.Find(ev) is not null;

    /// <summary>For a file that names an event: refuses one that the bank does not know.</summary>
    public static void Require(string ev, object record)
    {
        if (!Has(ev)) throw Content.Unknown("sound", ev, Names, record);
    }

    /// <summary>For a content check: the desk in this file has the faders and the scenes that the game moves, and no others.</summary>
    public static void RequireOfMixer(string path, string[] faders, string[] scenes) => Desk.Read(path, Content.Text(path)!).Require(faders, scenes);

    /// <summary>For a content check: the recipes in this file wait only for numbers and states that the game has a name for.</summary>
    public static void RequireOfRecipes(string path, IReadOnlySet<string> names) => SoundChecks.RequireNamesOfTheGame(path, names);

    /// <summary>Begins the event. A loop that goes on there already is left as it is.</summary>
    public static void Post(string ev, GameObject? at = null) => scape.Value.Post(ev, at);

    /// <summary>At an object, or wherever it sounds.</summary>
    public static void Stop(string ev, GameObject? at = null) => scape.Value.Stop(ev, at);

    public static bool IsPlaying(string ev, GameObject? at = null) => scape.Value.IsPlaying(ev, at);

    /// <summary>"Intro", "Loop" and "Outro" of music, or which of its sounds or arrangements an event is.</summary>
    public static void SetSwitch(string ev, string state, GameObject? at = null) => scape.Value.SetSwitch(ev, state, at);

    /// <summary>From 0 to 3; 1 is the pitch of the recipe. Bends the loop that goes on there, else the next post of the event.</summary>
    public static void SetPitch(string ev, float pitch, GameObject? at = null) =>
        scape.Value.Tune(ev, at, Math.Clamp(pitch, 0, 3), null);

    /// <summary>1 is the loudness of the recipe. Turns down the loop that goes on there, else the next post of the event.</summary>
    public static void SetVolume(string ev, float volume, GameObject? at = null) =>
        scape.Value.Tune(ev, at, null, MathF.Max(0, volume));

    /// <summary>Moves a number that a sound listens to while it plays, such as the speed of its engine.</summary>
    public static void SetParameter(string ev, string name, float value, GameObject? at = null) =>
        scape.Value.SetParameter(ev, name, value, at);

    /// <summary>Levels in decibels (-80 is silent), cut-offs in hertz.</summary>
    public static void SetMixer(string name, float value) => scape.Value.SetMixer(name, value);

    public static float GetMixer(string name) => scape.Value.GetMixer(name);

    /// <summary>Moves the whole balance to "unpaused", "paused" or "advert", in seconds of real time.</summary>
    public static void Snapshot(string name, float seconds) => scape.Value.SetScene(name, seconds);

    /// <summary>
    /// Is told all that this game asks for: "BarkLion 2" with its pitch, "MusicZoo Outro", "stop AmbWind", "scene paused".
    /// </summary>
    public static Action<string>? Diary { get => scape.Value.Diary; set => scape.Value.Diary = value; }

    /// <summary>A WAV file for each of these events and pieces of music, or for all of them.</summary>
    public static void WriteWavs(string folder, IReadOnlyCollection<string>? names = null)
    {
        Directory.CreateDirectory(folder);
        Parallel.ForEach((names ?? [.. Bank.Names]).Select(Bank.Find).OfType<SoundEvent>(),
            known => Wavs.Write(Bank, known, Path.Combine(folder, known.Name + ".wav")));
    }

    /// <summary>From now on somebody listens. What is asked for arrives at the end of each frame.</summary>
    internal static void Connect(Orders listener) => scape.Value.Connect(orders = listener);

    internal static void Disconnect() => scape.Value.Connect(orders = null);
}
