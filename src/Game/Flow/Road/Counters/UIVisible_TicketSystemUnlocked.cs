/*
 * Shows its object once boosted runs, which use the tickets, are unlocked.
 */
namespace Trovano;

public sealed class UIVisible_TicketSystemUnlocked : UIVisibleOnCondition
{
    public override bool ShouldBeVisible() => BoostedRunManager.Instance.IsUnlocked();
}
