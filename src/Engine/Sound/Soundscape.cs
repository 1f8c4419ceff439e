/*
 * Keeps a list of what one game is playing and turns the game's calls into orders for the sound
 * thread. Post adds a Sounding to the list; Follow removes it once its end has passed, while Stop,
 * or the loss of a loop's object, removes it early. Removed ones wait in a stack to be used again.
 * Without a loudspeaker orders is null and only the sending is left out, so Connect can later
 * start the running loops from the list.
 */
using Engine.Sound;

namespace Engine;

/// <summary>
/// What sounds in one game. It knows from the game's clock and the lengths of the sounds what is still playing, and never asks the loudspeaker.
/// So a game without one takes exactly the same course.
/// </summary>
sealed class Soundscape
{
    const float LoopFade = .25f, MusicFade = .8f, SwitchFade = 1;

    readonly SoundBank bank;
    readonly List<Sounding> sounding = [];
    /// <summary>
    /// Nothing may hold on to a Sounding once it is here, because the next Post may turn it into
    /// another sound.
    /// </summary>
    readonly Stack<Sounding> idle = [];
    /// <summary>
    /// Kept by event name alone, so a tuning meant for one object goes to the next start of that
    /// event at any object.
    /// </summary>
    readonly Dictionary<string, (float Pitch, float Volume)> nextPost = [];
    readonly Dictionary<string, string> states = [];
    readonly HashSet<string> missed = [];
    readonly Balance balance;
    Orders? orders;
    /// <summary>
    /// Each Play takes a new number, even without a loudspeaker, so an order for an earlier playing
    /// cannot hit a later one.
    /// </summary>
    int posts;

    public Soundscape(SoundBank bank, Orders? orders)
    {
        (this.bank, balance) = (bank, new Balance(bank.Desk));
        Connect(orders);
    }

    public Action<string>? Diary { get; set; }

    public string Scene { get; private set; } = "unpaused";

    /// <summary>Connects the loudspeaker, or disconnects it with null. Loops that are playing can be heard from now on.</summary>
    public void Connect(Orders? orders)
    {
        this.orders = orders;
        if (orders is null) return;
        // Silence goes first, because the loops below start again under new numbers. Desk and
        // scene follow before them, so that they start at the right volume. Sounds that are no
        // loops are not started again, but stay in the list until their end.
        orders.Add(new Order(OrderKind.Silence));
        balance.Send(orders);
        balance.SendScene(orders, Scene, 0);
        foreach (var one in sounding)
            if (one.Event.Loops) Play(one);
    }

    public void Post(string ev, GameObject? at)
    {
        if (Find(ev) is not { } known) return;
        // A loop that plays there already is not started a second time.
        if (known.Loops && IsPlaying(ev, at, anywhere: false)) return;
        // Remove also takes the tuning away, so it serves one start: after SetPitch to 2, a short
        // sound posted twice plays at 2 and then at 1.
        var (pitch, volume) = nextPost.Remove(ev, out var tuned) ? tuned : (1, 1);
        if (!idle.TryPop(out var one)) one = new Sounding();
        one.Begin(known, at, pitch, volume);
        sounding.Add(one);
        Diary?.Invoke(FormattableString.Invariant($"{ev} {pitch:0.####}"));
        Play(one);
    }

    public void Stop(string ev, GameObject? at)
    {
        // Runs backwards because End fills the gap at i with the last sound, which has been looked
        // at by then.
        for (int i = sounding.Count - 1; i >= 0; i--)
            if (sounding[i].Is(ev, at)) End(i, sounding[i].Event.Piece is null ? LoopFade : MusicFade);
    }

    /// <summary>
    /// With anywhere, a null object matches all objects; without it, null matches only a sound that
    /// was posted with no object. A sound past its end no longer counts, even if Follow has not
    /// removed it yet.
    /// </summary>
    public bool IsPlaying(string ev, GameObject? at, bool anywhere = true)
    {
        foreach (var one in sounding)
            if ((anywhere ? one.Is(ev, at) : one.IsExactly(ev, at)) && one.Ends > Time.Real) return true;
        return false;
    }

    public void SetSwitch(string ev, string state, GameObject? at)
    {
        if (Find(ev) is not { } known) return;
        // Only an event with a piece of music can go to a section. Any other state is remembered
        // by event name and chooses what Play takes.
        Section? section = known.Piece is not null && Enum.TryParse<Section>(state, out var named) ? named : null;
        if (section is null)
        {
            if (states.GetValueOrDefault(ev) == state) return;
            states[ev] = state;
        }
        foreach (var one in sounding)
        {
            if (!one.Is(ev, at)) continue;
            Diary?.Invoke(ev + " " + state);
            if (section is null)
            {
                // The stop must be added before Play, which overwrites the number. Old and new
                // then fade across each other for one second.
                orders?.Add(new Order(OrderKind.Stop, one.Number, Seconds: SwitchFade));
                Play(one, SwitchFade);
            }
            else
            {
                orders?.Add(new Order(OrderKind.Section, one.Number, Section: section.Value));
                // For the game the music is over as soon as it is told to end, although its last bars are still heard.
                if (section == Section.Outro) one.Ends = Time.Real;
            }
        }
    }

    public void Tune(string ev, GameObject? at, float? pitch, float? volume)
    {
        bool found = false;
        foreach (var one in sounding)
        {
            if (!one.Event.Loops || !one.Is(ev, at)) continue;
            (one.Pitch, one.Volume, found) = (pitch ?? one.Pitch, volume ?? one.Volume, true);
        }
        // Sounds that are no loops always get past this, so a tuning never changes one that is
        // already playing.
        if (found) return;
        var (nextPitch, nextVolume) = nextPost.TryGetValue(ev, out var tuned) ? tuned : (1, 1);
        // What is not given keeps its earlier value: pitch 2 and then volume .5 leaves (2, .5).
        nextPost[ev] = (pitch ?? nextPitch, volume ?? nextVolume);
    }

    public void SetParameter(string ev, string name, float value, GameObject? at)
    {
        // Only stored here; the next Follow sends it if the difference can be noticed.
        foreach (var one in sounding)
            if (one.Is(ev, at) && one.Event.Turn is { } turn && turn.By == name) (one.Step, one.Gain) = turn.At(value);
    }

    public float GetMixer(string name) => balance[name];

    public void SetMixer(string name, float value)
    {
        if (balance[name] == value) return;
        balance[name] = value;
        // Without a loudspeaker the value waits in balance until Connect sends it.
        if (orders is not null) balance.Send(orders, name);
    }

    public void SetScene(string name, float seconds)
    {
        Diary?.Invoke("scene " + name);
        Scene = name;
        if (orders is not null) balance.SendScene(orders, name, seconds);
    }

    /// <summary>Updates all sounds. Called once a frame, when all objects are where they will be drawn.</summary>
    public void Follow(GameObject? listener)
    {
        for (int i = sounding.Count - 1; i >= 0; i--)
        {
            var one = sounding[i];
            // No stop is sent here, since the last bars of music after "Outro" must still be
            // heard.
            if (one.Ends <= Time.Real) Forget(i);
            else if (one.Event.Loops && one.Orphaned) End(i, LoopFade);
            else if (orders is not null && one.Moved(listener)) orders.Add(new Order(OrderKind.Change, one.Number, Heard: one.Heard));
        }
    }

    public SoundEvent? Find(string ev)
    {
        if (bank.Find(ev) is { } known) return known;
        // Add is true only the first time, so a name that is asked for in every frame gives one
        // warning.
        if (missed.Add(ev)) Log.Warning($"There is no sound \"{ev}\"{Nearest.Question(ev, bank.Names)}");
        return null;
    }

    void Play(Sounding one, float fadeIn = LoopFade)
    {
        one.Number = ++posts;
        if (orders is null) return;
        var known = one.Event.In(states.GetValueOrDefault(one.Event.Name));
        // Called for its effect, not its answer: the order below needs an up-to-date Heard.
        one.Moved(Sounds.Listener?.Object);
        if (known.Piece is { } piece)
        {
            bank.Want(known);
            orders.Add(new Order(OrderKind.PlayPiece, one.Number, What: piece));
        }
        else if (known.Next() is { } serving)
        {
            bank.Want(known, serving);
            orders.Add(new Order(OrderKind.Play, one.Number, known.Bus, one.Heard, fadeIn, serving));
        }
    }

    void End(int i, float fade)
    {
        Diary?.Invoke("stop " + sounding[i].Event.Name);
        orders?.Add(new Order(OrderKind.Stop, sounding[i].Number, Seconds: fade));
        // Must come last, because afterwards another sound may stand at i.
        Forget(i);
    }

    void Forget(int i)
    {
        sounding[i].Rest();
        idle.Push(sounding[i]);
        // The last sound moves into the gap, so nothing else has to shift: A, B, C without A
        // becomes C, B. The list therefore has no fixed order.
        sounding[i] = sounding[^1];
        sounding.RemoveAt(sounding.Count - 1);
    }
}
