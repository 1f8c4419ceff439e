namespace Trovano;

/// <summary>
/// Anything that a person wears: a shirt, a haircut, a camera. Those that several people wear are files in content/People/Garments.
/// </summary>
public record Garment : Parts
{
    public CapPart[] Caps = [];

    /// <summary>This garment with another one attached to it.</summary>
    internal Garment With(Garment trim) => new Garment(With((Parts)trim)) { Caps = [.. Caps, .. trim.Caps] };

    public Garment() { }
    Garment(Parts parts) : base(parts) { }
}
