namespace Trovano;

/// <summary>Anything that is put on a person: a shirt, a haircut, a camera. Those that are shared are files in content/People/Garments.</summary>
public record Garment : Parts
{
    public CapPart[] Caps = [];

    /// <summary>This with something pinned to it.</summary>
    internal Garment With(Garment trim) => new Garment(With((Parts)trim)) { Caps = [.. Caps, .. trim.Caps] };

    public Garment() { }
    Garment(Parts parts) : base(parts) { }
}
