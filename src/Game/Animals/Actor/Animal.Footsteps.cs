namespace Trovano;

// Sounds, dust and footprints of a running animal.
public partial class Animal
{
    const float AStep = 0.5f, HighestStep = 0.5f, Trotting = 4, SeenAhead = 75, SeenBehind = -14, Wet = 0.5f;

    /// <summary>The effects of a step on dry ground and in water. Only the ridden animal has them.</summary>
    public EffectsEvent? stepEffect, splashEffect;

    /// <summary>Dust and footprints, for as long as the animal runs on the ground. Sea animals leave bubbles.</summary>
    public Particles[] traces = [];

    /// <summary>How much of a step has passed since the last one.</summary>
    float stride;

    bool leavesTraces;

    void TouchTheGround()
    {
        bool runs = state is AnimalState.running or AnimalState.ridden && speed > Trotting && Position.Y < HighestStep;
        float ahead = Position.Z - Player.Instance.Position.Z;
        // Dust that is out of sight would only cost time.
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
