namespace Trovano;

/// <summary>One of the first gifts. It appears when the ship has reached a level, and is offered for some time.</summary>
public sealed class NewUserGiftItemInfo
{
    internal const string File = "Offers/FirstGifts";

    OwnTime? time;
    CloudBool? purchased, seen;

    [Filled] public required string ProductId;

    /// <summary>The player's level, which is one more than that of his ship.</summary>
    [Between(1, 30)] public required int UnlockLevel;

    /// <summary>How long it is offered, in minutes.</summary>
    [Large(1)] public required int TimeCountDown;

    /// <summary>If true, the offer does not begin. One that has begun goes on.</summary>
    public bool IsClosed;

    OwnTime Time => time ??= new("NewUserTimeStart" + ProductId, "NewUserTimeToShow" + ProductId);
    CloudBool Purchased => purchased ??= new("GiftIsPurchased" + ProductId, false, PersistenceType.Latest);
    CloudBool Seen => seen ??= new("GiftIsSeen" + ProductId, false, PersistenceType.Highest);

    public bool isPurchased() => Purchased.Value;
    public int GetRemainingTime() => Time.SecondsLeft;

    /// <summary>True until the player has opened the window of gifts while this one is there.</summary>
    public bool IsNew { get => !Seen.Value; set => Seen.Value = !value; }

    internal bool HasBegun => Time.HasBegun;
    internal bool MayBegin => !IsClosed && !isPurchased() && ZooAirshipUpgradeManager.Instance.GetUserLevel() >= UnlockLevel && HasHome;

    string Animal => field ??= PackGoods.Ids(ProductId).FirstOrDefault(static id => RewardInfoUtils.ParseType(id) == RewardType.Animal, "");

    /// <summary>Whether the gift's animal can move in at once, because the buyer wants to ride it.</summary>
    bool HasHome => Animal == "" || !AnimalManager.Instance.IsAnimalLocked(Animal, needBaseAnimal: true);

    public void startTime() => Time.Begin(TimeCountDown * SecondsIn.Minute);

    /// <summary>Gives what the player has paid for, also if its time is over by now.</summary>
    public void getRewards()
    {
        Purchased.Value = true;
        RewardManager.Instance.HandleRewards("NEWUSER", PackGoods.Of(ProductId), null);
    }

    [ContentCheck(File + ".json")]
    static void Check(string path)
    {
        var gifts = Content.Read<NewUserGiftItemInfo[]>(path);
        Content.RequireOnce(gifts, static gift => gift.ProductId);
        foreach (var gift in gifts) Content.Require("pack with contents", gift.ProductId, ConfigTable.Ids(OfferPacks.Contents), gift);
    }
}
