namespace Engine.Tests.Sound;

/// <summary>The background through which a sound has to be heard. It is measured once for short sounds and once for long ones.</summary>
sealed class Bed(float[] samples)
{
    public Spectrum ForShort { get; } = new(samples, 2048);
    public Spectrum ForLong { get; } = new(samples, 8192);
}
