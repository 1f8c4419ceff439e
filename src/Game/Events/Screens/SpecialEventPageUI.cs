namespace Trovano;

/// <summary>A whole page of an event. It is made when it is opened, and goes when it is closed.</summary>
public class SpecialEventPageUI : SpecialEventUIBase
{
    public virtual void Show(string param, int reminSeconds) => Object.On = true;

    /// <summary>On its way out: whoever opens it now gets a new one.</summary>
    public bool IsClosing => Get<WindowScreen>() is { IsClosing: true };

    public virtual void Hide()
    {
        if (Get<WindowScreen>() is { } window) window.Close();
        else Object.Leave();
    }

    bool wasOn;

    /// <summary>It ends while its page lies open. Whoever went on buying would pay for what nobody can use any more.</summary>
    protected void CloseAtTheEnd()
    {
        bool isOn = specialEvent.remindSeconds > 0;
        if (wasOn && !isOn && !IsClosing) Hide();
        wasOn = isOn;
    }

    /// <summary>The way to the event's own map.</summary>
    public void OnActivateMap()
    {
        specialEvent.ActivateMap();
        this.Live?.Hide();
    }
}
