namespace Trovano;

/// <summary>
/// One leg in one cycle of a run. While the foot is on the ground it moves back as fast as the ground, so that it doesn't slide. In the air
/// the leg folds and reaches ahead.
/// </summary>
readonly record struct Step(float Hip, float Knee)
{
    /// <param name="phase">In cycles; the foot comes down at 0.</param>
    /// <param name="reach">How far the leg swings either way, in radians.</param>
    /// <param name="fold">How far the knee bends in the air.</param>
    /// <param name="ground">For how much of the cycle the foot is on the ground, from 0 to 1.</param>
    public static Step At(float phase, float reach, float fold, float ground)
    {
        phase -= MathF.Floor(phase);
        if (phase < ground) return new(reach * (2 * phase / ground - 1), 0.12f * fold * Wave.Hill(phase / ground));
        float air = (phase - ground) / (1 - ground);
        return new(reach * (1 - 2 * Wave.Ramp(0.05f, 0.95f, air)), fold * Wave.Hill(Wave.Ramp(0, 1.15f, air)));
    }

    /// <summary>How many metres an animal covers in one cycle without sliding feet.</summary>
    public static float Length(float hipHeight, float reach, float ground) => 2 * hipHeight * MathF.Sin(reach) / ground;
}
