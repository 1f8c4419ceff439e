namespace Publisher;

/// <summary>How the publisher of this computer behaves. It is the editable file Rules.json.</summary>
public sealed class PublisherRules
{
    /// <summary>Set it to false to see how the game behaves without a network: the publisher then refuses everything.</summary>
    public bool Network = true;

    public string Country = "US";
    public double AnswerSeconds = 0.05;

    /// <summary>If set, requests for the game's server are sent over the network to this address. If empty, the server runs inside the game.</summary>
    public string GameServer = "";

    /// <summary>Like <see cref="GameServer"/>, for requests that go to the test server.</summary>
    public string GameServerForTests = "";

    /// <summary>The key with which all requests for the game's server are signed. Programs that do not have it cannot pretend to be the game.</summary>
    public string GameServerKey = "";

    public LoginRule Login = LoginRule.Success;

    /// <summary>How new players are asked for their age.</summary>
    public AgeQuestion AgeQuestion = AgeQuestion.Slider;

    /// <summary>
    /// How much the player can pay in the test store in a calendar month, in dollars. Without a limit everything else in the game would lose
    /// its value.
    /// </summary>
    public double PlayMoneyAMonth = 10;

    /// <summary>The same limit in yuan, for the edition for China.</summary>
    public double PlayYuanAMonth = 68;

    /// <summary>How many films with a reward the player can watch in a day.</summary>
    public int FilmsADay = 12;

    /// <summary>The products that the store recommends, one after another, and the player's day from which on it does.</summary>
    public string[] Promotions = [];
    public int PromotionsFromDay = 14;

    public double VideoSeconds = 6;
    public double VideoLoadSeconds = 0.5;

    /// <summary>Set it to false to see how the game behaves while there are no adverts.</summary>
    public bool Videos = true;

    /// <summary>The game's name in web addresses.</summary>
    public string Package = "trovano";

    /// <summary>The address of worlds that are not among the game's own files.</summary>
    public string ContentServer = "";

    /// <summary>The address of the store. Shared pictures come with a link to the game's page there.</summary>
    public string StoreHost = "";

    /// <summary>
    /// Pages of the publisher. Each is an address, or "page:" and the name of a page inside the game. The game does not offer those that are
    /// empty.
    /// </summary>
    public string TermsHost = "", PolicyLink = "", TermsLink = "", ChildPrivacyLink = "", PartnersLink = "", ReviewLink = "", CommunityLink = "",
        MoreGamesLink = "", AppRegistryLink = "", WelfareHost = "";

    /// <summary>
    /// Links to other games, by name: "prompt" with "promptGlobal" and "promptChina", "arcade" and "partner". Without an address there is no
    /// link.
    /// </summary>
    public Dictionary<string, string> GameLinks = [];

    /// <summary>The code word for which the partner's game gives a present.</summary>
    public string PartnerCode = "";

    /// <summary>Links to the publisher's channels on social networks, and its account in one of them. Only the edition for China uses these.</summary>
    public Dictionary<string, string> ChannelLinks = [];
    public string ChannelAccount = "";
}

/// <summary>The results of signing in. The game reads these numbers.</summary>
public enum LoginRule { Fail = 0, Success = 1, Cancel = 2 }

public enum AgeQuestion { Slider, Lists }
