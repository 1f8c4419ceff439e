/*
 * Turns orders into finished samples, block by block. Each block empties the queue, starts the
 * waiting sounds whose takes are ready and lets the conductors add notes. Only then are the voices
 * mixed into their buses and the room, and the sum passes through the master volume and the
 * limiter. Voices move between the lists idle and voices, and none is created after the
 * constructor. The lists have no lock, so only the thread that calls Render may touch them.
 */
namespace Engine.Sound;

/// <summary>
/// Adds up everything that sounds. It runs on the thread that feeds the loudspeaker, and the game only sends it orders.
/// </summary>
sealed class Mixer
{
    /// <summary>How many samples are computed at a time. Orders are read in between.</summary>
    public const int Block = 256;

    /// <summary>The most sounds at once. Beyond this the quietest fade out, and the spare voices give them time to do so without a click.</summary>
    const int MostVoices = 96, Spare = 24;

    /// <summary>How many seconds a sound may be late because it is still being made. After that it is left out.</summary>
    const float Patience = .3f;

    /// <summary>
    /// Since is the value of "now" when the order was read. StartWaiting measures the delay from
    /// it.
    /// </summary>
    readonly record struct Waiting(Order Order, Serving Serving, int Since);

    readonly List<Voice> voices = new(MostVoices + Spare);
    readonly Stack<Voice> idle = new(MostVoices + Spare);
    readonly List<Waiting> waiting = new(32);
    readonly List<Conductor> conductors = new(4);
    readonly Bus[] buses;
    readonly int music;
    readonly float master;
    readonly Room room = new(size: .55f, seconds: 1.3f, bright: .5f, delay: .018f);
    readonly float[] left = new float[Block], right = new float[Block], roomLeft = new float[Block], roomRight = new float[Block];
    int now;

    public Mixer(Desk desk)
    {
        var balance = new Balance(desk);
        // The bus number in an order is an index into this array, so the buses must keep the order
        // of the faders.
        buses = [.. desk.Faders.Select((fader, i) => new Bus(fader.Wide, fader.Room, balance.Hear(i)))];
        (master, music) = (Signal.Gain(desk.Master), desk.Find("music"));
        for (int i = 0; i < MostVoices + Spare; i++) idle.Push(new Voice());
    }

    public Orders Orders { get; } = new();
    public Limiter Limiter { get; } = new();

    /// <summary>Fills the buffer with samples, left and right alternately.</summary>
    public void Render(Span<float> into)
    {
        while (into.Length > 0)
        {
            // A buffer of 600 frames gives blocks of 256, 256 and 88. Its length must be even,
            // because a frame takes two values.
            int frames = Math.Min(Block, into.Length / 2);
            Render(into, frames);
            into = into[(frames * 2)..];
        }
    }

    void Render(Span<float> into, int frames)
    {
        while (Orders.Take(out var order)) Obey(order);
        StartWaiting();
        Span<float> l = left.AsSpan(0, frames), r = right.AsSpan(0, frames), rl = roomLeft.AsSpan(0, frames), rr = roomRight.AsSpan(0, frames);
        l.Clear(); r.Clear(); rl.Clear(); rr.Clear();
        for (int i = conductors.Count - 1; i >= 0; i--)
            if (!conductors[i].Play(this, frames)) conductors.RemoveAt(i);
        // Runs backwards because Drop moves the last voice into the gap. That one has been mixed
        // already, whereas a forward loop would skip it for this block.
        for (int i = voices.Count - 1; i >= 0; i--)
        {
            var bus = buses[voices[i].Bus];
            if (!voices[i].Mix(bus, bus.Gain, rl, rr)) Drop(i);
        }
        foreach (var bus in buses) bus.MixInto(l, r, rl, rr);
        for (int i = 0; i < frames; i++)
        {
            room.Run(rl[i], rr[i], out float fromLeft, out float fromRight);
            float outLeft = (l[i] + fromLeft) * master, outRight = (r[i] + fromRight) * master;
            Limiter.Run(ref outLeft, ref outRight);
            (into[2 * i], into[2 * i + 1]) = (outLeft, outRight);
        }
        now += frames;
    }

    void Obey(in Order order)
    {
        switch (order.Kind)
        {
            case OrderKind.Play: waiting.Add(new Waiting(order, (Serving)order.What!, now)); break;
            case OrderKind.Change: Change(order); break;
            case OrderKind.Stop: Stop(order.Sound, order.Seconds); break;
            case OrderKind.PlayPiece: conductors.Add(new Conductor(order.Sound, (Later<Piece>)order.What!)); break;
            case OrderKind.Section: foreach (var conductor in conductors) if (conductor.Sound == order.Sound) conductor.GoTo(order.Section); break;
            case OrderKind.Fader: buses[order.Bus].SetFader(order.Heard, order.Seconds); break;
            case OrderKind.Scene: buses[order.Bus].SetScene(order.Heard, order.Seconds); break;
            case OrderKind.Silence: Silence(); break;
        }
    }

    void StartWaiting()
    {
        for (int i = 0; i < waiting.Count; i++)
        {
            var (order, serving, since) = waiting[i];
            // A sound that does not loop is given up if its take is still missing after .3
            // seconds. A loop waits as long as it must.
            bool late = !serving.Loops && now - since > Patience * Signal.Rate;
            if (serving.Value is null && !late) continue;
            // The next entry slides into this place, so i steps back. The order is gone even if no
            // voice is free for it.
            waiting.RemoveAt(i--);
            if (serving.Value is not { } take || FreeVoice() is not { } voice) continue;
            voice.Start(order.Sound, order.Bus, take, order.Heard, serving.Loops);
            // Must follow Start, which resets the fade and the place. The sound's number spreads
            // the starting points: number 1 begins at .618 of its take, number 2 at .236.
            if (serving.Loops) voice.FadeIn(order.Seconds, order.Sound * .618f % 1);
            if (serving.Duck > 0 && order.Heard.Gain > .4f) buses[music].Duck(serving.Duck, take.Seconds);
        }
    }

    /// <summary>Plays a note of a piece. It begins "after" samples from now and is released after "length" samples, or never if that is 0.</summary>
    public void Note(int sound, Take take, in Heard heard, Musician musician, int after, int length)
    {
        if (FreeVoice() is not { } voice) return;
        voice.Start(sound, musician.Bus, take, heard, false);
        // Has to come after Start, which clears the musician and the delay.
        voice.AsNote(musician, after, length);
    }

    /// <summary>
    /// Moves an idle voice among the playing ones, so the caller must start it at once. From 96
    /// voices on, each call also fades the quietest within 5 milliseconds, but that one stays in
    /// the list until its Mix returns false. The result is null when all 120 are in use.
    /// </summary>
    Voice? FreeVoice()
    {
        if (voices.Count >= MostVoices)
        {
            var quietest = voices[0];
            foreach (var voice in voices)
                if (voice.Loudness < quietest.Loudness) quietest = voice;
            quietest.Fade(.005f);
        }
        if (!idle.TryPop(out var free)) return null;
        voices.Add(free);
        return free;
    }

    void Drop(int i)
    {
        idle.Push(voices[i]);
        voices[i] = voices[^1];
        voices.RemoveAt(voices.Count - 1);
    }

    void Change(in Order order)
    {
        foreach (var voice in voices)
            if (voice.Sound == order.Sound) voice.Hear(order.Heard);
        // A sound still waiting for its take must begin with the newest settings, not with those
        // it was ordered with.
        for (int i = 0; i < waiting.Count; i++)
            if (waiting[i].Order.Sound == order.Sound) waiting[i] = waiting[i] with { Order = waiting[i].Order with { Heard = order.Heard } };
    }

    void Stop(int sound, float seconds)
    {
        foreach (var voice in voices)
            if (voice.Sound == sound) voice.Fade(seconds);
        // Without this, a sound whose take arrives later would begin after it was stopped.
        // Likewise a conductor left in its list would go on adding notes.
        for (int i = waiting.Count - 1; i >= 0; i--)
            if (waiting[i].Order.Sound == sound) waiting.RemoveAt(i);
        for (int i = conductors.Count - 1; i >= 0; i--)
            if (conductors[i].Sound == sound) conductors.RemoveAt(i);
    }

    void Silence()
    {
        foreach (var voice in voices) voice.Fade(.05f);
        waiting.Clear();
        conductors.Clear();
    }
}
