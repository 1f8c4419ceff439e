namespace Trovano;

/// <summary>The kinds of ground. Steps sound different on each of them.</summary>
enum Footing { Earth, Sand, Stone, Snow, Leaves }
