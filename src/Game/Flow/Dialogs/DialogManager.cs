namespace Trovano;

/// <summary>Tells the player what went wrong between the game and its publisher.</summary>
public sealed class DialogManager : Singleton<DialogManager>;
