namespace Publisher;

/// <summary>The codes with which clans refuse something. The game has a text for each.</summary>
static class ClanCodes
{
    public const int NameTaken = 6002, InAnotherClan = 6003, InNoClan = 6004, Full = 6005, InvitedAlready = 6006, Impossible = 6007,
        AskedAlready = 6008, TooManyToInvite = 6009, TooManyToAdmit = 6010, InThisClan = 6011, NotDone = 6100, PaidAlready = 6101;

    public static ServerRefusal Gone() => new(Impossible, "That is no longer there, or not yours to decide");
}
