namespace Trovano;

// What its feet leave behind.
public partial class Animal
{
    const float AStep = 0.5f, HighestStep = 0.5f, Trotting = 4, SeenAhead = 75, SeenBehind = -14, Wet = 0.5f;

    /// <summary>Heard and felt below the rider, on dry ground and in water.</summary>
    public EffectsEvent? stepEffect, splashEffect;

    /// <summary>Clouds of dust and prints in the sand for as long as it runs on the ground, or a swimmer's bubbles.</summary>
    public Particles[] traces = [];

    /// <summary>Turns of its legs since the last step.</summary>
    float stride;

    bool leavesTraces;

    void TouchTheGround()
    {
        bool runs = state is AnimalState.running or AnimalState.ridden && speed > Trotting && Position.Y < HighestStep;
        float ahead = Position.Z - Player.Instance.Position.Z;
        // Dust that nobody sees is only work.
        LeaveTraces(runs && wetness < Wet && ahead is > SeenBehind and < SeenAhead);
        if (!runs || state != AnimalState.ridden || stepEffect is null) return;
        stride += speed * animSpeedModifier * Time.Step;
        if (stride < AStep) return;
        stride %= AStep;
        EffectsEvent.SpawnEffect(wetness > Wet && splashEffect is not null ? splashEffect : stepEffect, Position, source: this);
    }

    void LeaveTraces(bool leaves)
    {
        if (leaves == leavesTraces) return;
        leavesTraces = leaves;
        foreach (var trace in traces)
            if (leaves) Begin(trace);
            else trace.Stop();
    }

    void Begin(Particles trace)
    {
        if (trace.Style.Matter == Matter.Dust && LevelSpawner.Existing?.GetZoneDefAtDepth(Position.Z)?.pfxPaletteDict is { } palette)
            trace.Colour = palette.GetValueOrDefault(PfxColorDef.Dust, Colour.White);
        trace.Play();
    }
}
