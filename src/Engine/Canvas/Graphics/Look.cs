namespace Engine;

/// <summary>The styled boxes of the theme.</summary>
public enum Look : byte
{
    /// <summary>A rounded box in the panel's colour.</summary>
    Plain,

    /// <summary>Sailcloth in a white rim with a stitched seam: the ground of a screen.</summary>
    Cloth,

    /// <summary>Sailcloth without the seam, for screens that are full already.</summary>
    PlainCloth,

    /// <summary>A page under a row of tabs.</summary>
    Sheet,
    Tab, PickedTab,

    /// <summary>Raised from the cloth, for rows of a list, goods and days of a calendar. White, or in a hue.</summary>
    Card,

    /// <summary>Sunk into the cloth.</summary>
    Well,

    /// <summary>Dotted ground behind a picture.</summary>
    Picture,

    /// <summary>A raised plate with rays of light, for something special. They begin at the picture on its left, or at one in its middle.</summary>
    Banner, Showcase,

    /// <summary>A pennant with two tails, over the top edge of a panel.</summary>
    Ribbon,

    /// <summary>The body of an enamel button, and the face that sinks into it when it is pressed.</summary>
    ButtonBody, ButtonFace,

    /// <summary>The body of a screen's main button, with a white rim.</summary>
    MainButtonBody,

    /// <summary>Dark glass over the game: counters, hints, messages.</summary>
    Glass,

    /// <summary>The small red mark with a number.</summary>
    Badge,

    /// <summary>A white bubble that points down.</summary>
    Bubble,

    /// <summary>A small label that hangs over the edge of a card.</summary>
    Flag,

    /// <summary>A small round piece of enamel, for a plus or a place in a ranking.</summary>
    Disc,

    /// <summary>Flat, in a white rim, for what is chosen or done.</summary>
    Chosen,

    /// <summary>The ground of a progress bar, its filling, and a filling with running stripes for work in progress.</summary>
    Track, Filling, RunningFilling,

    /// <summary>The ground of a slider, the ground of a switch, the knob of both, and a text field.</summary>
    Groove, Switch, Knob, Field,

    /// <summary>Sailcloth along the lower edge of the window.</summary>
    LowerBar,

    /// <summary>Darkens the upper edge of the window, so that counters can be read before any sky.</summary>
    UpperShade,

    /// <summary>Covers the whole window behind a dialog.</summary>
    Veil,

    /// <summary>Turning rays of light behind something won.</summary>
    Rays,

    /// <summary>Drawn round the control that Enter and the space bar would press.</summary>
    KeyFrame,
}
