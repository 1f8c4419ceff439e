namespace Engine.Sound;

/// <summary>How a sound reaches the listener.</summary>
/// <param name="Gain">1 leaves it as loud as its recipe says.</param>
/// <param name="Pan">From -1, left, to 1, right.</param>
/// <param name="Step">The pace at which it is played: 2 is an octave up.</param>
/// <param name="CutOff">Hertz above which the air has taken it.</param>
/// <param name="Room">How much of it fills the room.</param>
readonly record struct Heard(float Gain, float Pan, float Step, float CutOff, float Room)
{
    public const float Clear = 20000;

    public static readonly Heard Everywhere = new(1, 0, 1, Clear, 0);
}
