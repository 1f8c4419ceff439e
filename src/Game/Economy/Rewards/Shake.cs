namespace Trovano;

/// <summary>Shakes its object, to show the player that something is not possible.</summary>
public sealed class Shake : Component
{
    const float Length = 0.4f, Degrees = 5, Swings = 3;

    public void Begin()
    {
        StopRoutines();
        Run(Swing());
    }

    Steps Swing()
    {
        for (float seconds = 0; seconds < Length; seconds += Time.RealStep)
        {
            float part = seconds / Length;
            Object.LocalEuler = new(0, 0, Degrees * (1 - part) * Wave.Sin(part * Swings));
            yield return NextFrame;
        }
        Object.LocalEuler = default;
    }
}
