namespace Trovano;

/// <summary>Hunts like the tyrannosaur. It comes when the rider touches a web, and usually catches him only while he is still stuck.</summary>
public sealed class AnimalSpider : AnimalTrex;
