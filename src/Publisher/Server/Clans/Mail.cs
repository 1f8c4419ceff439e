namespace Publisher;

/// <summary>What is waiting for a player: cards that appear in his zoo, and messages in his clan's list.</summary>
sealed class Mail
{
    const int MostMessages = 30, MostCards = 30;
    static readonly TimeSpan messagesStay = TimeSpan.FromDays(7);

    public List<Card> Cards = [];
    public List<Message> Messages = [];

    /// <summary>When the player wrote to other members in the last hour, and when an invented member last wrote to him.</summary>
    public List<DateTime> Written = [];
    public DateTime KindWord;

    /// <summary>How much he has ridden for the clan's missions since then, measured in evenings of play.</summary>
    public double Thanks;

    /// <summary>
    /// The player's longest ride in the last week in which he rode for a clan. The goals of his next week depend on it, even in another clan.
    /// </summary>
    public int BestRide, BestRideIn;

    public void Rode(int metres, int week) => (BestRide, BestRideIn) = (week == BestRideIn ? Math.Max(BestRide, metres) : metres, week);
    public int BestRideSince(int week) => BestRideIn >= week ? BestRide : 0;

    /// <summary>Invented people who have invited the player to their clans. Each does it only once.</summary>
    public List<string> InvitedBy = [];
    public NowAndThen Invitations = new();

    public void Add(Card card)
    {
        Cards.Add(card);
        if (Cards.Count > MostCards) Cards.RemoveAt(0);
    }

    public void Add(Message message)
    {
        Messages.RemoveAll(old => message.When - old.When > messagesStay);
        Messages.Add(message);
        if (Messages.Count > MostMessages) Messages.RemoveAt(0);
    }
}

/// <summary>A message that pops up in the zoo. It is sent only once, and the game keeps it until the player closes it.</summary>
sealed class Card
{
    public const int Encourage = 1, Criticise = 2, Remind = 3, Thank = 4, Invited = 5, Admitted = 6, Refused = 7;

    public int Id, Type, Clan;
    public string From = "";
}

sealed class Message
{
    public const int Joined = 100, Approved = 101, Rejected = 102, Accepted = 103, Declined = 104, Left = 999;

    public int Id, Type;
    public string About = "";
    public DateTime When;
}
