namespace Engine.Sound;

/// <summary>Plays one staff of a piece. A musician joins in after some passages.</summary>
sealed class Musician(Staff staff, int bus, float release, bool rings, bool drums)
{
    const float SecondsToComeIn = .35f;

    public Staff Staff => staff;
    public int Bus => bus;

    /// <summary>How many seconds a note takes to become silent after its end.</summary>
    public float Release => release;

    /// <summary>Whether notes ring on after their end, as on a marimba. Those of a wind instrument do not.</summary>
    public bool Rings => rings;

    /// <summary>Whether it is a drum, which has the same pitch for every note.</summary>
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
