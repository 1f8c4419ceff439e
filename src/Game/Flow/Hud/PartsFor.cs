namespace Trovano;

/// <summary>
/// Sits on a screen of the HUD and gives some of its parts to a manager, which then moves them or writes on them. `Kit.Text("Distance",
/// "0").Is(out Text metres).PartsFor&lt;GM&gt;(game => game.distance = metres)`
/// </summary>
public sealed class PartsFor<T> : Component where T : Component
{
    public Action<T> HandOver = static _ => { };
}

static class HudParts
{
    public static GameObject PartsFor<T>(this GameObject screen, Action<T> handOver) where T : Component => screen.And<PartsFor<T>>(p => p.HandOver = handOver);
}
