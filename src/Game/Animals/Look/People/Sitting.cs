namespace Trovano;

/// <summary>
/// How the rider rides an animal: astride, astride on a very broad back, standing like a surfer, lying flat on a flying animal, or not at
/// all, on his own feet.
/// </summary>
public enum Sitting : byte { Astride, Wide, Standing, Lying, OnFoot }
