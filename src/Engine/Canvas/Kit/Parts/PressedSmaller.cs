namespace Engine;

/// <summary>For controls without a face that sinks: they shrink a little when pressed, and grow under the mouse.</summary>
public sealed class PressedSmaller : Component, IShowsState
{
    const float Smallest = 0.93f, UnderTheMouse = 1.05f, ShrinkSeconds = 0.08f;

    float goal = 1;

    /// <summary>
    /// The scale of a button that is being pressed, else 1. A press near the edge must still count although the button has shrunk, or the click
    /// is lost.
    /// </summary>
    internal static float ScaleOf(GameObject o) =>
        o.LocalScale.X is > Smallest - 0.01f and not 1 and var scale && o.Get<PressedSmaller>() is not null ? scale : 1;

    void IShowsState.Show(ControlState state, bool instant)
    {
        goal = state switch { ControlState.Pressed => Smallest, ControlState.Highlighted => UnderTheMouse, _ => 1 };
        if (instant) Object.LocalScale = Vector3.One;
        else Run(Follow());
    }

    Steps Follow()
    {
        while (MathF.Abs(Object.LocalScale.X - goal) > 0.001f)
        {
            float step = (1 - Smallest) * Time.RealStep / ShrinkSeconds;
            Object.LocalScale = new(Object.LocalScale.X + Math.Clamp(goal - Object.LocalScale.X, -step, step));
            yield return NextFrame;
        }
    }
}
