namespace Trovano;

/// <summary>The map on which an airship's levels are bought. It also knows how the new pen comes aboard.</summary>
public class ZooAirshipUpgradeMapBase : Component
{
    public EffectsEvent? enclosureAnticipationEffect, enclosureSpawnEffect;
    public float cameraPullOutDuration = 1.2f, popDelay = 0.3f;
    public GameObject? upgradeBar;
}
