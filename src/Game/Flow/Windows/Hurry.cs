namespace Trovano;

/// <summary>Lies behind an animation that plays by itself. A touch skips to its end.</summary>
sealed class Hurry : Component
{
    public bool IsOn;

    public static GameObject Build(string name)
    {
        var area = Kit.TouchArea(name).Everywhere().Set<Image>(static i => i.Colour = Colour.Clear);
        return area.OnClick(area.Add<Hurry>(), static h => h.IsOn = true);
    }

    /// <summary>Waits in real time, but goes on at once after a touch.</summary>
    public Steps Pause(float seconds)
    {
        for (double end = Time.Real + seconds; Time.Real < end && !IsOn;) yield return NextFrame;
    }
}
