namespace Trovano;

/// <summary>A whole page of an event. It is made when it is opened, and goes when it is closed.</summary>
public class SpecialEventPageUI : SpecialEventUIBase
{
    public virtual void Show(string param, int reminSeconds) => Object.On = true;

    public virtual void Hide() => Object.Leave();

    /// <summary>The way to the event's own map.</summary>
    public void OnActivateMap()
    {
        specialEvent.ActivateMap();
        Object.Live?.Leave();
    }
}
