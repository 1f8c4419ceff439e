namespace Trovano;

/// <summary>Where a button stands on the zoo's screen.</summary>
public enum HomePlace
{
    /// <summary>Upper right: things of limited time. There are no gaps: hidden buttons take no room.</summary>
    Live,

    /// <summary>Lower left, 1 is the lowest: permanent things. The place of a hidden button stays empty.</summary>
    Own,

    /// <summary>At the lower edge. Play is in the middle; 1 and 2 are to its right, -1 and -2 to its left.</summary>
    Bar,

    /// <summary>In the panel behind "More", which has four groups: for a while, every day, on board, for you.</summary>
    HubWhile, HubDay, HubBoard, HubYou,

    /// <summary>A tile in the menu, after those that are always there.</summary>
    Menu,

    /// <summary>A bubble above a place on board, given by <see cref="HomeButton.Over"/>.</summary>
    Bubble,
}
