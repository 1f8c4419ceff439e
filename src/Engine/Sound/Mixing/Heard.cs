namespace Engine.Sound;

/// <summary>How a sound reaches the listener.</summary>
/// <param name="Gain">The volume. 1 is as loud as the recipe says.</param>
/// <param name="Pan">From -1, left, to 1, right.</param>
/// <param name="Step">The speed at which it is played. 2 is an octave higher.</param>
/// <param name="CutOff">The frequency in hertz above which it is muffled by the air.</param>
/// <param name="Room">How much echo of the room it has.</param>
readonly record struct Heard(float Gain, float Pan, float Step, float CutOff, float Room)
{
    public const float Clear = 20000;

    public static readonly Heard Everywhere = new(1, 0, 1, Clear, 0);
}
