namespace Engine;

/// <summary>
/// Everything that is heard, asked for by the name of its event. An event is posted everywhere or at an object, which it follows.
/// Without a loudspeaker all of it answers the same, so the game plays on as if it were heard.
/// </summary>
public static class Sounds
{
    static readonly PerGame<Soundscape> scape = new(() => new Soundscape());

    internal static SoundListener? Listener { get; set; }

    /// <summary>Whether the bank knows an event of this name.</summary>
    public static bool Has(string ev) => scape.Value.Find(ev) is not null;

    public static void Post(string ev, GameObject? at = null) => scape.Value.Post(ev, at);

    /// <summary>At an object, or wherever it sounds.</summary>
    public static void Stop(string ev, GameObject? at = null) => scape.Value.Stop(ev, at);

    public static bool IsPlaying(string ev, GameObject? at = null) => scape.Value.IsPlaying(ev, at);

    /// <summary>"Intro", "Loop" and "Outro" of music, or which of its sounds an event is.</summary>
    public static void SetSwitch(string ev, string state, GameObject? at = null) => scape.Value.SetSwitch(ev, state, at);

    /// <summary>From 0 to 3; 1 is the pitch of the recipe. Bends what goes on there, else the next post of the event.</summary>
    public static void SetPitch(string ev, float pitch, GameObject? at = null) =>
        scape.Value.Tune(ev, at, pitch: Math.Clamp(pitch, 0, 3));

    /// <summary>1 is the loudness of the recipe. Turns down what goes on there, else the next post of the event.</summary>
    public static void SetVolume(string ev, float volume, GameObject? at = null) =>
        scape.Value.Tune(ev, at, volume: MathF.Max(0, volume));

    /// <summary>Moves a number that the event's recipe listens to, such as the speed of an engine.</summary>
    public static void SetParameter(string ev, string name, float value, GameObject? at = null) =>
        scape.Value.SetParameter(ev, name, value, at);

    /// <summary>Levels in decibels (-80 is silent), cut-offs in hertz.</summary>
    public static void SetMixer(string name, float value) => scape.Value.Desk[name] = value;

    public static float GetMixer(string name) => scape.Value.Desk.GetValueOrDefault(name);

    /// <summary>Moves the whole balance, in seconds of real time.</summary>
    public static void Snapshot(string name, float seconds) => scape.Value.Snapshot = name;
}
