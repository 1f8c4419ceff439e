namespace Engine.Sound;

/// <summary>Beats are counted from the start of the piece, keys as on a piano.</summary>
/// <param name="Force">1 is an ordinary stroke.</param>
readonly record struct Note(double Beat, double Length, int Key, float Force, int Staff)
{
    public double End => Beat + Length;
}
