namespace Trovano;

/// <summary>Kinds of ground that can be told apart with closed eyes. A step has a sound for each.</summary>
enum Footing { Earth, Sand, Stone, Snow, Leaves }
