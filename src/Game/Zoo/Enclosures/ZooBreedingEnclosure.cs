namespace Trovano;

/// <summary>The pen in which animals breed. It belongs to no species.</summary>
public sealed class ZooBreedingEnclosure : ZooEnclosureSection;
