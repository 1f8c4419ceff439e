namespace Trovano;

/// <summary>The pieces of the board on the track, under older names: a leaf is a pawn, corn a knight, and a pumpkin a rook.</summary>
public enum ChessboardPropEnum { Leaf, Corn, Pumpkin }
