using Engine.Sound;

namespace Engine;

/// <summary>One post of an event, until it is over.</summary>
sealed class Sounding
{
    /// <summary>Smaller differences are not heard.</summary>
    const float Notable = .004f;

    Heard placed;

    public SoundEvent Event { get; private set; } = null!;
    public GameObject? At { get; private set; }

    /// <summary>By which the sound thread knows it.</summary>
    public int Number { get; set; }

    /// <summary>By the game's own clock.</summary>
    public double Ends { get; set; }

    public float Pitch { get; set; }
    public float Volume { get; set; }

    /// <summary>What a number of the game does to its pitch and its level.</summary>
    public float Step { get; set; }
    public float Gain { get; set; }

    /// <summary>How the sound thread plays it now.</summary>
    public Heard Heard { get; private set; }

    /// <summary>Its object was destroyed, or went back to its pool.</summary>
    public bool Orphaned => At is not null && !(At.Alive && At.Shown);

    public void Begin(SoundEvent known, GameObject? at, float pitch, float volume)
    {
        (Event, At, Pitch, Volume, Step, Gain, placed) = (known, at, pitch, volume, 1, 1, Heard.Everywhere);
        // What is played more slowly lasts longer; at pitch 0 it would never end.
        Ends = known.Loops ? double.PositiveInfinity : Time.Real + known.Seconds / MathF.Max(pitch / known.Usual, .25f);
    }

    /// <summary>Whoever it sounded at may belong to a whole ship, which would stay in memory with it.</summary>
    public void Rest() => At = null;

    /// <summary>At this object, or anywhere if none is named.</summary>
    public bool Is(string ev, GameObject? at) => Event.Name == ev && (at is null || ReferenceEquals(At, at));

    public bool IsExactly(string ev, GameObject? at) => Event.Name == ev && ReferenceEquals(At, at);

    /// <summary>Whether it is heard differently than before.</summary>
    public bool Moved(GameObject? listener)
    {
        var last = Heard;
        // What lost its object rings on where it was last.
        if (!Orphaned) placed = At is null || listener is null ? Heard.Everywhere : Placement.From(listener, At.Position, Event.Near, Event.Far);
        Heard = placed with { Gain = placed.Gain * Volume * Gain, Step = Pitch / Event.Usual * Step };
        return MathF.Abs(Heard.Gain - last.Gain) > Notable || MathF.Abs(Heard.Pan - last.Pan) > Notable || Heard.Step != last.Step;
    }
}
