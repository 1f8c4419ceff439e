namespace Publisher;

/// <summary>How the publisher of this computer behaves: the editable file Rules.json.</summary>
public sealed class PublisherRules
{
    /// <summary>False plays a computer without a connection: nothing of the publisher answers with success.</summary>
    public bool Network = true;

    public string Country = "US";
    public double AnswerSeconds = 0.05;

    /// <summary>Requests for the game's server go over the network to this address; empty keeps them inside the game.</summary>
    public string GameServer = "";

    /// <summary>The same for requests that ask for the server on which new things are tried.</summary>
    public string GameServerForTests = "";

    /// <summary>Every request for the game's server is signed with it: whoever does not know it cannot write in the game's name.</summary>
    public string GameServerKey = "";

    public LoginRule Login = LoginRule.Success;

    /// <summary>How new players are asked for their age.</summary>
    public AgeQuestion AgeQuestion = AgeQuestion.Slider;

    /// <summary>What the player can pay in the test store in a calendar month. Without an end everything else in the game would be worthless.</summary>
    public double PlayMoneyAMonth = 10;

    /// <summary>The same in the edition for China, in yuan.</summary>
    public double PlayYuanAMonth = 68;

    /// <summary>The same for films that pay something, in a day.</summary>
    public int FilmsADay = 12;

    /// <summary>What the store recommends on its own page, one after the other, and the player's day on which that begins.</summary>
    public string[] Promotions = [];
    public int PromotionsFromDay = 14;

    public double VideoSeconds = 6;
    public double VideoLoadSeconds = 0.5;

    /// <summary>False plays a day on which no advert is to be had.</summary>
    public bool Videos = true;

    /// <summary>How this game is called in addresses.</summary>
    public string Package = "trovano";

    /// <summary>Where worlds lie that are not part of the game's own files.</summary>
    public string ContentServer = "";

    /// <summary>The store in which players find the game; shared pictures name its page there.</summary>
    public string StoreHost = "";

    /// <summary>Pages of the publisher: an address, or "page:" and the name of a page that the game has itself. An empty one is not offered.</summary>
    public string TermsHost = "", PolicyLink = "", TermsLink = "", ChildPrivacyLink = "", PartnersLink = "", ReviewLink = "", CommunityLink = "",
        MoreGamesLink = "", AppRegistryLink = "", WelfareHost = "";

    /// <summary>Pages of other games: "prompt" with its editions "promptGlobal" and "promptChina", "arcade" and "partner". Without an address nothing leads there.</summary>
    public Dictionary<string, string> GameLinks = [];

    /// <summary>The word for which the partner gives his present.</summary>
    public string PartnerCode = "";

    /// <summary>Where the publisher writes to players, by channel, and its own account in one of them. Only the edition for China asks for these.</summary>
    public Dictionary<string, string> ChannelLinks = [];
    public string ChannelAccount = "";
}

/// <summary>The numbers are those of the answer that the game reads.</summary>
public enum LoginRule { Fail = 0, Success = 1, Cancel = 2 }

public enum AgeQuestion { Slider, Lists }
