/*
 * Keeps an on/off value that a click flips while the control is usable, and switches two optional
 * marks in opposite ways to show it.
 */
namespace Engine;

/// <summary>A switch.</summary>
public sealed class Toggle : Selectable, IPointerClick
{
    bool on;

    public readonly ChangeList<bool> Changed = new();

    /// <summary>Shown while the switch is on, and while it is off.</summary>
    public GameObject? OnMark, OffMark;

    public bool On
    {
        get => on;
        set
        {
            // The value is stored before the listeners run, so one that sets it again to the same
            // value ends here.
            if (on == value) return;
            SetSilently(value);
            Changed.Invoke(value);
        }
    }

    public void SetSilently(bool value)
    {
        on = value;
        Show();
    }

    void Show()
    {
        if (OnMark.Alive) OnMark.On = on;
        if (OffMark.Alive) OffMark.On = !on;
    }

    public override void OnCreate() => Show();

    public void OnPointerClick(PointerEvent e)
    {
        if (Usable) On = !on;
    }
}
