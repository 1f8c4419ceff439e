namespace Engine;

/// <summary>A switch. In a group, one of several.</summary>
public sealed class Toggle : Selectable, IPointerClick
{
    bool on;

    public readonly ChangeList<bool> Changed = new();

    /// <summary>Shown while it is on, and while it is off.</summary>
    public GameObject? OnMark, OffMark;

    /// <summary>Toggles under the same object switch each other off.</summary>
    public GameObject? Group;

    public bool On
    {
        get => on;
        set
        {
            if (on == value) return;
            SetSilently(value);
            Changed.Invoke(value);
        }
    }

    public void SetSilently(bool value)
    {
        on = value;
        Show();
        if (!value || !Group.Alive) return;
        foreach (var other in Group.All<Toggle>(hidden: true))
            if (other != this && other.Group == Group) other.On = false;
    }

    void Show()
    {
        if (OnMark.Alive) OnMark.On = on;
        if (OffMark.Alive) OffMark.On = !on;
    }

    public override void OnCreate() => Show();

    public void OnPointerClick(PointerEvent e)
    {
        if (Usable && !(on && Group.Alive)) On = !on;
    }
}
