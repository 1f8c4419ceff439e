namespace Trovano;

/// <summary>How the rider rides an animal: on its back, on one too broad to straddle, on its feet like a surfer, flat on a flyer, or not at all: on their own feet.</summary>
public enum Sitting : byte { Astride, Wide, Standing, Lying, OnFoot }
