namespace Trovano;

/// <summary>Marks a place on the visitors' way.</summary>
public sealed class VisitorPathNode : Component;
