namespace Engine;

/// <summary>The skin colours round a body, given as slots: back, shoulder line, flank, lower flank and belly.</summary>
public readonly record struct Coat(int Back, int Shoulder, int Flank, int LowFlank, int Belly)
{
    public static implicit operator Coat(int slot) => new(slot, slot, slot, slot, slot);

    internal int this[int part] => part switch { 0 => Back, 1 => Shoulder, 2 => Flank, 3 => LowFlank, _ => Belly };
}
