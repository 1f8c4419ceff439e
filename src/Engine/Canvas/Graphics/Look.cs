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

    /// <summary>The page that belongs to tabs.</summary>
    Sheet,
    Tab, PickedTab,

    /// <summary>Raised from the cloth: rows, goods, days. White, or in a hue.</summary>
    Card,

    /// <summary>Sunk into the cloth.</summary>
    Well,

    /// <summary>Dotted ground behind a picture.</summary>
    Picture,

    /// <summary>A raised plate with light rays, for what is special: from the picture at its left, or from the one in its middle.</summary>
    Banner, Showcase,

    /// <summary>A pennant with two tails, over the top edge of a panel.</summary>
    Ribbon,

    /// <summary>The body of an enamel button, and the face that sinks into it.</summary>
    ButtonBody, ButtonFace,

    /// <summary>The body with a white rim, for a screen's one main button.</summary>
    MainButtonBody,

    /// <summary>Dark glass over the game: counters, hints, messages.</summary>
    Glass,

    /// <summary>The small red mark with a number.</summary>
    Badge,

    /// <summary>A white bubble that points down.</summary>
    Bubble,

    /// <summary>A small label that hangs over the edge of a card.</summary>
    Flag,

    /// <summary>A small round piece of enamel: a plus, a place in a ranking.</summary>
    Disc,

    /// <summary>Flat in a white rim: what is chosen, or done.</summary>
    Chosen,

    /// <summary>The ground of a bar, what fills it, and what fills it while it works, with stripes that run.</summary>
    Track, Filling, RunningFilling,

    /// <summary>The ground of a slider, of a switch, their knob, and a text field.</summary>
    Groove, Switch, Knob, Field,

    /// <summary>Sailcloth along the lower edge of the window.</summary>
    LowerBar,

    /// <summary>Darkens the upper edge of the window, so that counters are read before any sky.</summary>
    UpperShade,

    /// <summary>Covers the whole window behind a dialog.</summary>
    Veil,

    /// <summary>Turning rays of light behind something won.</summary>
    Rays,

    /// <summary>Round the control that Enter and the space bar press.</summary>
    KeyFrame,
}
