namespace Engine;

/// <summary>What pressing a button with Enter may do, from harmless to what the player must have chosen himself: it decides where the keys begin.</summary>
public enum ByKeys
{
    Freely,

    /// <summary>Shows another page in the same place, as tabs do. After a press the keys go on to what is on that page.</summary>
    Turns,

    /// <summary>Closes or declines. The keys choose it only after the buttons that lead on.</summary>
    SaysNo,

    /// <summary>Costs coins or something else that the player has saved.</summary>
    Spends,

    /// <summary>Gives something up, or leads out of the game.</summary>
    Leaves,
}
