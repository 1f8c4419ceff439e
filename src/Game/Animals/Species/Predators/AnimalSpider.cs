namespace Trovano;

/// <summary>Hunts like a tyrannosaur, and is called by whoever touches its web: only who still sticks is caught.</summary>
public sealed class AnimalSpider : AnimalTrex;
