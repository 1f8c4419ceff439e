namespace Trovano;

/// <summary>What the game knows about one kind of reward. By default a kind is counted, is written like "x5", and needs no show of its own.</summary>
sealed record RewardKind(RewardType Type)
{
    /// <summary>Words that tell the kind of an id: at its beginning, or anywhere in it.</summary>
    public string[] Begins { get; init; } = [];
    public string[] Has { get; init; } = [];

    /// <summary>
    /// All ids that the tables may use, without a number. By default these are the words above. For rewards that are owned only
    /// once, it is anything that begins with them.
    /// </summary>
    public Func<IEnumerable<string>>? Goods { get; init; }

    /// <summary>True if it can be lent for some days.</summary>
    public bool IsLendable { get; init; }

    /// <summary>The path of the picture for an id. Some features have the picture itself instead.</summary>
    public Func<string, string?> Icon { get; init; } = static id => RewardManager.Icons + id;
    public Func<RewardInfo, Sprite?>? Sprite { get; init; }

    /// <summary>The share of its square that the picture takes. Some pictures fill it, others only its middle.</summary>
    public float IconSize { get; init; } = 0.6f;

    /// <summary>The folder from which pictures are downloaded for goods that are newer than this version of the game.</summary>
    public string? Pictures { get; init; }

    public Func<RewardInfo, string> Name { get; init; } = static reward => $"x{reward.RewardCount:n0}";

    /// <summary>Gives this many more of it. The text is the source.</summary>
    public Action<RewardInfo, int, string>? Add { get; init; }

    /// <summary>
    /// Some rewards cannot always be used, such as the tokens of a festival. Then they become coins, worth this many minutes of play for each.
    /// </summary>
    public Func<RewardInfo, bool> IsTaken { get; init; } = static _ => true;
    public float MinutesEach { get; init; }

    /// <summary>Used instead of <see cref="Add"/> for rewards that the player owns only once.</summary>
    public Action<RewardInfo>? Own { get; init; }
    public Func<RewardInfo, bool> IsOwned { get; init; } = static _ => false;

    /// <summary>The reward with the highest priority is the one that the player is led to. 0 if a list is enough.</summary>
    public Func<int> Priority { get; init; } = static () => 0;

    /// <summary>Leads the player to the reward. If this is null, the screen below may open.</summary>
    public Func<RewardInfo, Steps?> Show { get; init; } = static _ => null;
    public Action<RewardInfo>? Open { get; init; }

    /// <summary>True if the player can only be led to it while he is in the zoo.</summary>
    public bool IsMetInTheZoo { get; init; }
}
