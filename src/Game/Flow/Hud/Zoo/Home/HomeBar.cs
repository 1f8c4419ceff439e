using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// The bar along the lower edge of the zoo's screen. In a wide window it only takes the middle, and the buttons at the sides move down to
/// the edge.
/// </summary>
sealed class HomeBar : Component
{
    const float DockWidth = 800, Radius = 44, RoomBeside = 100;

    GameObject sail = null!, dock = null!;

    public static GameObject Build()
    {
        var sail = Kit.Panel("Sail", Look.LowerBar).Fill();
        var dock = Kit.Panel("Dock", Look.Cloth, radius: Radius).At(Bottom, 0, -2 * Radius, DockWidth, HomeBoard.BarHeight + 2 * Radius);
        return Kit.Box("Places").Wide(Bottom, 0, HomeBoard.BarHeight).With(sail, dock).And<HomeBar>(b => (b.sail, b.dock) = (sail, dock));
    }

    public static bool IsDock(GameObject part) => Canvas.Of(part) is { Beside: > RoomBeside };

    public override void OnEnable() => OnUpdate();

    public override void OnUpdate()
    {
        dock.On = IsDock(Object);
        sail.On = !dock.On;
    }
}
