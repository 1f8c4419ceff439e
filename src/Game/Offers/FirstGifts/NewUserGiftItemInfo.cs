namespace Trovano;

/// <summary>One of the first gifts: it comes when the ship has grown so far, and goes again.</summary>
public sealed class NewUserGiftItemInfo
{
    internal const string File = "Offers/FirstGifts";

    OwnTime? time;
    CloudBool? purchased, seen;

    [Filled] public required string ProductId;

    /// <summary>The player's level, which is one more than his ship's.</summary>
    [Between(1, 30)] public required int UnlockLevel;

    /// <summary>Minutes.</summary>
    [Large(1)] public required int TimeCountDown;

    /// <summary>It does not begin; what has begun goes on.</summary>
    public bool IsClosed;

    OwnTime Time => time ??= new("NewUserTimeStart" + ProductId, "NewUserTimeToShow" + ProductId);
    CloudBool Purchased => purchased ??= new("GiftIsPurchased" + ProductId, false, PersistenceType.Latest);
    CloudBool Seen => seen ??= new("GiftIsSeen" + ProductId, false, PersistenceType.Highest);

    public bool isPurchased() => Purchased.Value;
    public int GetRemainingTime() => Time.SecondsLeft;

    /// <summary>Never shown by itself so far.</summary>
    public bool IsNew { get => !Seen.Value; set => Seen.Value = !value; }

    internal bool HasBegun => Time.HasBegun;
    internal bool MayBegin => !IsClosed && !isPurchased() && ZooAirshipUpgradeManager.Instance.GetUserLevel() >= UnlockLevel && HasHome;

    string Animal => field ??= PackGoods.Ids(ProductId).FirstOrDefault(static id => RewardInfoUtils.ParseType(id) == RewardType.Animal, "");

    /// <summary>Whoever buys it wants to ride it at once: its kind lives in the zoo.</summary>
    bool HasHome => Animal == "" || !AnimalManager.Instance.IsAnimalLocked(Animal, needBaseAnimal: true);

    public void startTime() => Time.Begin(TimeCountDown * SecondsIn.Minute);

    /// <summary>Whoever paid gets it, also when its time is over by now.</summary>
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
