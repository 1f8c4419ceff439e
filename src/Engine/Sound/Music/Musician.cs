namespace Engine.Sound;

/// <summary>Plays one staff of a piece, and comes in when it is its turn.</summary>
sealed class Musician(Staff staff, int bus, float release, bool rings, bool drums)
{
    const float SecondsToComeIn = .35f;

    public Staff Staff => staff;
    public int Bus => bus;

    /// <summary>Seconds from the end of a note until it is silent.</summary>
    public float Release => release;

    /// <summary>A struck bar rings on; a blown note ends with the breath.</summary>
    public bool Rings => rings;

    /// <summary>Struck at the same pitch each time.</summary>
    public bool Drums => drums;

    public float Gain { get; private set; }
    public bool Plays => Gain > .02f;

    public void Begin(int passages) => Gain = passages >= staff.Joins ? 1 : 0;

    public void Advance(int passages, int frames)
    {
        float wanted = passages >= staff.Joins ? 1 : 0;
        if (Gain != wanted) Gain += (wanted - Gain) * (1 - MathF.Exp(-frames / (SecondsToComeIn * Signal.Rate)));
    }
}
