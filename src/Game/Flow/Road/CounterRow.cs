/*
 * Builds a box along the top edge that holds one coin counter.
 */
using static Engine.Anchor;

namespace Trovano;

static class CounterRow
{
    [Template("HUD/Counters")]
    static GameObject Build() => Kit.Box("Counters").Wide(Top, 0, 120).With(Kit.Counter("Coins", "coin").At(TopLeft, 34, -26));
}
