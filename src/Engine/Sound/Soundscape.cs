namespace Engine;

/// <summary>
/// What sounds in one game. It is kept by the game's clock and the known lengths of the events, not by what a device played,
/// so that a game without a loudspeaker goes exactly the same way.
/// </summary>
sealed class Soundscape
{
    record struct Sounding(SoundEvent Event, GameObject? At, double Ends);

    readonly Dictionary<string, SoundEvent> events = [];
    readonly List<Sounding> sounding = [];

    public Dictionary<string, float> Desk { get; } = [];
    public string Snapshot { get; set; } = "unpaused";

    public SoundEvent? Find(string ev) => events.GetValueOrDefault(ev);

    public void Post(string ev, GameObject? at)
    {
        if (Find(ev) is not { } known) return;
        sounding.RemoveAll(static s => s.Ends <= Time.Real);
        sounding.Add(new Sounding(known, at, known.Loops ? double.PositiveInfinity : Time.Real + known.Seconds));
    }

    public void Stop(string ev, GameObject? at)
    {
        for (int i = sounding.Count - 1; i >= 0; i--)
            if (Is(sounding[i], ev, at)) sounding.RemoveAt(i);
    }

    public bool IsPlaying(string ev, GameObject? at)
    {
        foreach (var one in sounding)
            if (Is(one, ev, at) && one.Ends > Time.Real) return true;
        return false;
    }

    public void SetSwitch(string ev, string state, GameObject? at) { }
    public void Tune(string ev, GameObject? at, float? pitch = null, float? volume = null) { }
    public void SetParameter(string ev, string name, float value, GameObject? at) { }

    static bool Is(in Sounding one, string ev, GameObject? at) =>
        one.Event.Name == ev && (at is null || ReferenceEquals(one.At, at));
}
