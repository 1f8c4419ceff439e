namespace Engine.Sound;

/// <summary>A note of a score. Beats are counted from the start of the piece, and keys as on a piano.</summary>
/// <param name="Force">How hard it is played. 1 is normal.</param>
readonly record struct Note(double Beat, double Length, int Key, float Force, int Staff)
{
    public double End => Beat + Length;
}
