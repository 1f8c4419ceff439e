namespace Trovano;

/// <summary>The kind of run in progress.</summary>
public enum ActiveWorldState { Normal, Special_Boss, Special_Event, PVP, Chessboard_Event }
