namespace Trovano;

/// <summary>The theme of this festival is used in every world.</summary>
public sealed class SpecialEventSummer_2024 : SpecialEventFestival
{
    public override void SetupTheme()
    {
        if (!ThemeManager.Instance.isNewUserSaleEvent) ThemeManager.Instance.RegistTheme(zoneGameobjectConfig, -1);
    }
}
