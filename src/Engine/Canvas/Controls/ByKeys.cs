namespace Engine;

/// <summary>What a button means to somebody who presses Enter by habit, from the harmless to what he must have gone to himself.</summary>
public enum ByKeys
{
    Freely,

    /// <summary>Shows another page in the same place, as tabs do: whoever has pressed it goes on to what stands there.</summary>
    Turns,

    /// <summary>Closes or declines: it comes after all that goes on.</summary>
    SaysNo,

    /// <summary>It costs coins or whatever else the player has saved.</summary>
    Spends,

    /// <summary>Gives something up, or leads out of the game.</summary>
    Leaves,
}
