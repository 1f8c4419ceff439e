/*
 * Moves Value to a target in equal steps, as far as the frames passed to Advance allow.
 */
namespace Engine.Sound;

/// <summary>A value that moves to another one evenly.</summary>
struct Glide(float start)
{
    float target = start, step;
    int left;

    public float Value { get; private set; } = start;

    public void To(float value, float seconds)
    {
        target = value;
        // At least one frame, so that step is never divided by 0.
        left = Math.Max(1, (int)(seconds * Signal.Rate));
        step = (target - Value) / left;
    }

    public void Advance(int frames)
    {
        if (left == 0) return;
        left = Math.Max(0, left - frames);
        Value = left == 0 ? target : Value + step * frames;
    }
}
