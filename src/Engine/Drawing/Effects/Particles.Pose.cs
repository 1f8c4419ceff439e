/*
 * Works out a flying particle's matrix and colour afresh from its age and the style, and stores
 * nothing.
 */
namespace Engine;

public sealed partial class Particles
{
    /// <summary>How a flying particle is drawn at the moment.</summary>
    internal Matrix4x4 Pose(in Particle particle, out Colour colour)
    {
        float age = clock - particle.Born, share = Math.Clamp(age / particle.Lifetime, 0, 1);
        colour = particle.Colour.WithAlpha(particle.Colour.A * style.Opacity.At(share));

        var place = particle.At(age, style);
        var turn = particle.Turn;
        if (style.Aims) turn = Angles.Looking(particle.WayAt(age, style));
        else if (style.SpinDegrees != 0)
            turn = Quaternion.Concatenate(turn, Quaternion.CreateFromAxisAngle(Axis(particle.Chance), age * style.SpinDegrees * Angles.ToRadians));

        var size = particle.Size * style.Growth.At(share) * style.Stretch;
        // The centre stays at least half the height above zero: a height of 0.2 keeps Y at 0.1 or
        // more.
        if (style.Lands) place.Y = MathF.Max(place.Y, size.Y / 2);
        var pose = Matrix4x4.CreateFromQuaternion(turn);
        // Scaling the rows stretches the particle along its own axes, before it is turned.
        pose.X *= size.X;
        pose.Y *= size.Y;
        pose.Z *= size.Z;
        pose.Translation = place;
        return style.Follows ? pose * Object.World : pose;
    }

    static Vector3 Axis(float chance)
    {
        // The fixed 0.4 keeps the vector from having no length.
        var (sine, cosine) = MathF.SinCos(chance * 40);
        return Vector3.Normalize(new(sine, 0.4f, cosine));
    }
}
