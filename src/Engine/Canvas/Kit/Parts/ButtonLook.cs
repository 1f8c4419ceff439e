/*
 * Show receives each change of the control's state, recolours through Dress and starts GoDown or
 * GoUp, which move the face through Sink. The routines share depth, from 0 at rest to 1 fully
 * pressed. Face must be set, and both objects need a Panel, before Hue is set or Show is called,
 * because Dress uses them at once.
 */
namespace Engine;

/// <summary>
/// Lets the face of an enamel button sink when it is pressed and spring back afterwards, and makes it grey while it is switched off.
/// </summary>
public sealed class ButtonLook : Component, IShowsState
{
    const float DownSeconds = 0.05f, UpSeconds = 0.09f, WobbleSeconds = 0.28f, Wobble = 0.05f;
    const float Depth = Looks.ButtonEdge - 2;

    Hue hue = Hue.Green;
    bool off, lit;
    float depth;

    public UIRect Face = null!;

    public Hue Hue
    {
        get => hue;
        set { hue = value; Dress(); }
    }

    void IShowsState.Show(ControlState state, bool instant)
    {
        bool nowOff = state == ControlState.Disabled, nowLit = state == ControlState.Highlighted;
        if (off != nowOff || lit != nowLit || instant)
        {
            (off, lit) = (nowOff, nowLit);
            Dress();
        }
        bool down = state == ControlState.Pressed;
        // If the button is hidden while it is pressed, nobody sees it spring back.
        if (instant || !Running) Sink(0);
        else if (down || depth > 0)
        {
            // Only one routine may move the face at a time.
            StopRoutines();
            Run(down ? GoDown() : GoUp());
        }
    }

    Steps GoDown()
    {
        // Goes on from the present depth, so a press during the spring back does not jump.
        while (depth < 1)
        {
            Sink(depth + Time.RealStep / DownSeconds);
            yield return NextFrame;
        }
    }

    Steps GoUp()
    {
        for (float seconds = 0; seconds < WobbleSeconds; seconds += Time.RealStep)
        {
            // Starts from full depth even after a brief tap, is up after 0.09 seconds, and then
            // only the wobble goes on.
            Sink(1 - seconds / UpSeconds);
            Object.LocalScale = new(1 + Wobble * Easing.Wobble(seconds / WobbleSeconds));
            yield return NextFrame;
        }
        Object.LocalScale = Vector3.One;
    }

    void Sink(float part)
    {
        depth = Math.Clamp(part, 0, 1);
        // Both edges move alike, so the height stays the same: at depth 0.5 the offsets are 5 and
        // -3.
        Face.OffsetMin = new(0, Looks.ButtonEdge - depth * Depth);
        Face.OffsetMax = new(0, -depth * Depth);
    }

    /// <summary>
    /// A wobble cut short would leave the button at an odd size.
    /// </summary>
    public override void OnDisable() => Object.LocalScale = Vector3.One;

    void Dress()
    {
        var shown = off ? Hue.Grey : hue;
        Get<Panel>()!.Hue = shown;
        // Only the face is lit; the body keeps the plain hue.
        Face.Get<Panel>()!.Hue = lit ? shown.Lit() : shown;
        foreach (var part in Face.Object.Children)
        {
            if (part.Get<Text>() is { } text) text.Style = text.Style.On(shown);
            if (part.Get<Image>() is not { } icon) continue;
            (icon.Greyed, icon.Drop) = (off ? 0.8f : 0, shown.Ink);
            if (shown == Hue.Pale) icon.Colour = SignDrawing.Exists(icon.Sprite?.Name ?? "") ? Theme.Ink : Colour.White;
        }
    }
}
