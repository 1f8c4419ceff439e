namespace Engine;

/// <summary>How one particle began. Where it is now is computed from its age, so nothing has to be moved in every frame.</summary>
struct Particle
{
    public Vector3 Start, Speed;
    public float Born, Lifetime, Size;

    /// <summary>A random number from 0 to 1 that makes this particle differ from the others.</summary>
    public float Chance;

    public Quaternion Turn;
    public Colour Colour;

    /// <summary>The place at this age, computed in one step although drag slows the particle down all the time.</summary>
    public readonly Vector3 At(float age, ParticleStyle style)
    {
        float drag = MathF.Max(style.Drag, 1e-3f), slowed = (1 - MathF.Exp(-drag * age)) / drag;
        var place = Start + Speed * slowed;
        place.Y -= style.Gravity * (age - slowed) / drag;
        if (style.Sway > 0)
        {
            float phase = age * 3 + Chance * MathF.Tau;
            place.X += style.Sway * MathF.Sin(phase);
            place.Z += style.Sway * 0.6f * MathF.Cos(phase * 0.8f);
        }
        return place;
    }

    public readonly Vector3 WayAt(float age, ParticleStyle style)
    {
        float drag = MathF.Max(style.Drag, 1e-3f), kept = MathF.Exp(-drag * age);
        return Speed * kept - Vector3.UnitY * (style.Gravity * (1 - kept) / drag);
    }
}
