namespace Trovano;

public sealed class ShopManager : Singleton<ShopManager>
{
    /// <summary>How often the mule pays a mission twice, and at most how many a day.</summary>
    public MuleExtra? missionMuleExtra => null;

    public bool IsMissionMuleExtraEnable() => missionMuleExtra is { IsOpen: true };
}

public sealed record MuleExtra(bool IsOpen, int Ratio, int Max);
