namespace Trovano;

/// <summary>The pieces of the board on the track: pawns, knights and rooks. The publisher's data use the old names.</summary>
public enum ChessboardPropEnum { Leaf, Corn, Pumpkin }
