namespace Trovano;

/// <summary>The tag on a level of the map that promises badges.</summary>
public sealed class BadgeOnUI : Component
{
    public void SetupMap(Area area, int areaLevel, bool animate) => Object.On = false;
}
