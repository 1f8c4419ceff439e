namespace Trovano;

/// <summary>What the card tells stands on the clan's own page, so it goes by itself as soon as the player looks at that.</summary>
public sealed class OldNews : Component
{
    const float SecondsToRead = 4;

    float left;
    bool isKnown;

    static bool IsOnScreen => PVPManager.Instance.ui.clanPanelUI is { Object.Shown: true };

    /// <summary>Whoever waits for it on the clans' screen has not read it yet.</summary>
    public override void OnCreate() => left = IsOnScreen ? SecondsToRead : 0;

    public override void OnUpdate()
    {
        if (isKnown || !IsOnScreen || (left -= Time.RealStep) > 0) return;
        isKnown = true;
        Object.Leave();
    }
}
