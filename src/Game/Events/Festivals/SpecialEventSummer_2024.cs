namespace Trovano;

/// <summary>Its dress is worn in every world.</summary>
public sealed class SpecialEventSummer_2024 : SpecialEventFestival
{
    public override void SetupTheme()
    {
        if (!ThemeManager.Instance.isNewUserSaleEvent) ThemeManager.Instance.RegistTheme(zoneGameobjectConfig, -1);
    }
}
