namespace Trovano;

/// <summary>Where the screens of all events hang.</summary>
static class SpecialEventUI
{
    [Template("HUD/SpecialEventUI")]
    static GameObject Build() => Kit.Box("SpecialEventUI").Fill();
}
