namespace Engine;

/// <summary>Beside a control: shows what state it is in. Instant when the control has just come into view.</summary>
public interface IShowsState
{
    void Show(ControlState state, bool instant);
}
