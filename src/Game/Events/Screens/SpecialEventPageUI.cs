namespace Trovano;

/// <summary>A whole page of an event. It is made when it is opened, and goes when it is closed.</summary>
public class SpecialEventPageUI : SpecialEventUIBase
{
    public virtual void Show(string param, int reminSeconds) => Object.On = true;

    /// <summary>True while the page closes. If it is opened again now, a new one is made.</summary>
    public bool IsClosing => Get<WindowScreen>() is { IsClosing: true };

    public virtual void Hide()
    {
        if (Get<WindowScreen>() is { } window) window.Close();
        else Object.Leave();
    }

    bool wasOn;

    /// <summary>Closes the page when its event ends. Otherwise the player could pay for something that nobody can use any more.</summary>
    protected void CloseAtTheEnd()
    {
        bool isOn = specialEvent.remindSeconds > 0;
        if (wasOn && !isOn && !IsClosing) Hide();
        wasOn = isOn;
    }

    /// <summary>Starts a ride on the event's own map.</summary>
    public void OnActivateMap()
    {
        specialEvent.ActivateMap();
        this.Live?.Hide();
    }
}
