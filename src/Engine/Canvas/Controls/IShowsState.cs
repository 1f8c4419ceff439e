namespace Engine;

/// <summary>A component beside a control that shows the control's state. It is told to do so instantly when the control has just come into view.</summary>
public interface IShowsState
{
    void Show(ControlState state, bool instant);
}
