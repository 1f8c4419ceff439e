namespace Trovano;

/// <summary>The bot watches the films of the daily gift, and takes what it gets after a number of them.</summary>
sealed class TakeTheGifts : Errand
{
    static DailyGiftManager Gift => DailyGiftManager.Instance;

    [Reported] static int GiftsTaken => (DailyCheckInManager.Existing?.data.CumulativeDays ?? 0) + (DailyGiftManager.Existing?.VideoCount ?? 0);

    public override int Urgency => 44;

    public override bool IsDue => GM.Instance.gameState == GameState.Zoo && Gift.IsActive() && Gift.CanWatch;

    public override Wish[] Way => [new("Stands/Take", 72), new("Stage/Watch", 70), new("HubDay/DailyGift", 55), new("RightPanel/More", 25)];
}
