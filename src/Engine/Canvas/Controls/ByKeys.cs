namespace Engine;

/// <summary>What a press of Enter on a button may do, from harmless to costly. It decides at which button the keys begin.</summary>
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
