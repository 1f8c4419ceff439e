namespace Trovano;

/// <summary>Opens every screen of the races.</summary>
public sealed partial class PVPUIController : Component
{
    /// <summary>The points at which a season's ranks begin.</summary>
    public static readonly int[] Ranks = [100, 250, 450, 700, 1000];

    public void ShowMainUI() { }
    public PVPRuleDescUI ShowPVPRuleDescUI() => new();
    public PVPChangeUsernameUI ShowChangeUsernameUI() => new();
}
