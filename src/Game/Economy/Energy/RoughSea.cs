namespace Trovano;

/// <summary>Says on a button why the next dive has to wait, and for how long. Players otherwise wonder, because there is air in their bottles.</summary>
sealed class RoughSea : Component
{
    int shown = -1;

    static int SecondsLeft => EnergyManager.Instance.OceanPlayCooldownTimeRemaining;

    public static string InWords => $"{Texts.Get("playRoughSea")}{Texts.Get("colon")}{OstrixGameUtils.GetDHM(SecondsLeft, 2)}";

    public override void OnEnable() => shown = -1;

    public override void OnUpdate()
    {
        if (shown == SecondsLeft) return;
        shown = SecondsLeft;
        Object.Sub.Value = InWords;
    }
}
