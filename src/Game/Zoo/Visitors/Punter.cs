namespace Trovano;

/// <summary>A visitor of the zoo.</summary>
public class Punter : Component;
