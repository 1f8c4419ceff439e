namespace Trovano;

/// <summary>Closes its card as soon as the player looks at the clan's page, because that shows the same news.</summary>
public sealed class OldNews : Component
{
    const float SecondsToRead = 4;

    float left;
    bool isKnown;

    static bool IsOnScreen => PVPManager.Instance.ui.clanPanelUI is { Object.Shown: true };

    /// <summary>If the clan's page is open already when the card comes, the player gets some seconds to read it.</summary>
    public override void OnCreate() => left = IsOnScreen ? SecondsToRead : 0;

    public override void OnUpdate()
    {
        if (isKnown || !IsOnScreen || (left -= Time.RealStep) > 0) return;
        isKnown = true;
        Object.Leave();
    }
}
