namespace Trovano;

/// <summary>Where a button stands on the zoo's own screen, and what that says about it.</summary>
public enum HomePlace
{
    /// <summary>Upper right: what will be gone. The column closes up over a button that is not shown.</summary>
    Live,

    /// <summary>Lower left, 1 being the lowest: what stays the player's. A place stays empty until its feature opens.</summary>
    Own,

    /// <summary>Along the lower edge, counted from Play in the middle: 1 and 2 to the right, -1 and -2 to the left.</summary>
    Bar,

    /// <summary>Behind "More", in its four groups: only for a while, every day, on board, for you.</summary>
    HubWhile, HubDay, HubBoard, HubYou,

    /// <summary>A tile of the menu, after those that are always there.</summary>
    Menu,

    /// <summary>A bubble over a place on board, told by <see cref="HomeButton.Over"/>.</summary>
    Bubble,
}
