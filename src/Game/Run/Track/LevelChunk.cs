namespace Trovano;

/// <summary>A piece of track as it was built by hand.</summary>
public class LevelChunk : Component;
