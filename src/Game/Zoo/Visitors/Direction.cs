namespace Trovano;

/// <summary>Clockwise: one less is the direction to the left, one more that to the right.</summary>
public enum Direction { north, east, south, west }
