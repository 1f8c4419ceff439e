namespace Trovano;

/// <summary>What a goal counts. Nothing counts purchases.</summary>
public enum MediumEventsType { None, Coin, Ride, Run, Iap, Tame, Breed, Video }
