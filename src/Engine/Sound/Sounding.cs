using Engine.Sound;

namespace Engine;

/// <summary>A sound that the game has started and that is not over yet.</summary>
sealed class Sounding
{
    /// <summary>Changes smaller than this cannot be heard.</summary>
    const float Notable = .004f;

    Heard placed;

    public SoundEvent Event { get; private set; } = null!;
    public GameObject? At { get; private set; }

    /// <summary>The number by which the sound thread knows it.</summary>
    public int Number { get; set; }

    /// <summary>When it will be over, in real time since the start of the game.</summary>
    public double Ends { get; set; }

    public float Pitch { get; set; }
    public float Volume { get; set; }

    /// <summary>How much a number of the game changes its pitch and volume.</summary>
    public float Step { get; set; }
    public float Gain { get; set; }

    /// <summary>How the sound thread plays it at the moment.</summary>
    public Heard Heard { get; private set; }

    /// <summary>Whether its object was destroyed or returned to its pool.</summary>
    public bool Orphaned => At is not null && !(At.Alive && At.Shown);

    public void Begin(SoundEvent known, GameObject? at, float pitch, float volume)
    {
        (Event, At, Pitch, Volume, Step, Gain, placed) = (known, at, pitch, volume, 1, 1, Heard.Everywhere);
        // A sound that is played more slowly lasts longer. At pitch 0 it would never end, so there is a limit.
        Ends = known.Loops ? double.PositiveInfinity : Time.Real + known.Seconds / MathF.Max(pitch / known.Usual, .25f);
    }

    /// <summary>Forgets the object at which it sounded. That may be part of a whole ship, which would stay in memory.</summary>
    public void Rest() => At = null;

    /// <summary>Whether it is this sound at this object. Null means any object.</summary>
    public bool Is(string ev, GameObject? at) => Event.Name == ev && (at is null || ReferenceEquals(At, at));

    public bool IsExactly(string ev, GameObject? at) => Event.Name == ev && ReferenceEquals(At, at);

    /// <summary>Updates how it is heard. Returns whether the difference can be noticed.</summary>
    public bool Moved(GameObject? listener)
    {
        var last = Heard;
        // If its object is gone, the sound goes on where it was last.
        if (!Orphaned) placed = At is null || listener is null ? Heard.Everywhere : Placement.From(listener, At.Position, Event.Near, Event.Far);
        Heard = placed with { Gain = placed.Gain * Volume * Gain, Step = Pitch / Event.Usual * Step };
        return MathF.Abs(Heard.Gain - last.Gain) > Notable || MathF.Abs(Heard.Pan - last.Pan) > Notable || Heard.Step != last.Step;
    }
}
