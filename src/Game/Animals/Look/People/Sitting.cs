namespace Trovano;

/// <summary>How the rider rides an animal: on its back, on one too broad to straddle, on its feet like a surfer, or flat on a flyer.</summary>
public enum Sitting : byte { Astride, Wide, Standing, Lying }
