namespace Trovano;

/// <summary>The bot looks from time to time at the requests to join its clan, and accepts them.</summary>
sealed class TakeRidersIn : ClanErrand
{
    const float SecondsBetween = 400;
    const int Enough = 12;

    double lookedAt = double.MinValue;

    public override int Urgency => 44;

    protected override bool IsWanted
    {
        get
        {
            if (!HasClan || Pvp.userData.ClanMemberNum >= Enough) return false;
            if (Panel is { Object.Shown: true } panel && panel.GetClanInfoUI()?.clanInfoData is { isHaveClan: 1, isHaveMessage: 0 }) lookedAt = Time.Real;
            return Time.Real - lookedAt > SecondsBetween;
        }
    }

    protected override Wish[] There => [new("ClanMessageListUI/Agree", 95), new("ClanMessageListUI/Read", 90), new("Head/Messages", 80)];
}
