namespace Trovano;

public partial class Animal
{
    const float AStep = 0.5f, HighestStep = 0.5f, DustAhead = 60, DustBehind = -10;

    /// <summary>What a foot leaves behind on dry ground and in water; none for those who have none on the ground.</summary>
    public EffectsEvent? stepEffect, splashEffect;

    /// <summary>Turns of its legs since the last step.</summary>
    float stride;

    void LeaveFootsteps()
    {
        if (stepEffect is null || state is not (AnimalState.running or AnimalState.ridden)) return;
        stride += speed * animSpeedModifier * Time.Step;
        if (stride < AStep) return;
        stride %= AStep;
        // Dust that nobody sees is only work.
        float ahead = Position.Z - Player.Instance.Position.Z;
        if (Position.Y > HighestStep || ahead is < DustBehind or > DustAhead) return;
        EffectsEvent.SpawnEffect(wetness > 0.5f && splashEffect is not null ? splashEffect : stepEffect, null, Position, this, null, 0);
    }
}
