namespace Trovano;

/// <summary>The parent of all events' screens.</summary>
static class SpecialEventUI
{
    [Template("HUD/SpecialEventUI")]
    static GameObject Build() => Kit.Box("SpecialEventUI").Fill();
}
