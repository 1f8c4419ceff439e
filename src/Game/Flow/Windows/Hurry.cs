namespace Trovano;

/// <summary>Lies behind a show that goes on by itself. A touch says that the player would rather see its end.</summary>
sealed class Hurry : Component
{
    public bool IsOn;

    public static GameObject Build(string name)
    {
        var area = Kit.TouchArea(name).Everywhere().Set<Image>(static i => i.Colour = Colour.Clear);
        return area.OnClick(area.Add<Hurry>(), static h => h.IsOn = true);
    }

    /// <summary>Real seconds, unless the player is in a hurry.</summary>
    public Steps Pause(float seconds)
    {
        for (double end = Time.Real + seconds; Time.Real < end && !IsOn;) yield return NextFrame;
    }
}
