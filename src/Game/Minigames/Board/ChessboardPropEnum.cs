namespace Trovano;

/// <summary>The pieces of the board game that lie in the way of a ride: pawns, knights and rooks.</summary>
public enum ChessboardPropEnum { Leaf, Corn, Pumpkin }
