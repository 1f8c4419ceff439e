namespace Trovano;

/// <summary>What the game knows of one kind of reward. Most kinds are counted, called "x5", and well enough shown in a list.</summary>
sealed record RewardKind(RewardType Type)
{
    /// <summary>Words by which an id tells its kind: at its beginning, or anywhere in it.</summary>
    public string[] Begins { get; init; } = [];
    public string[] Has { get; init; } = [];

    /// <summary>Whatever tables may name, without a number. By default the words themselves; where it can be owned, anything that begins with them.</summary>
    public Func<IEnumerable<string>>? Goods { get; init; }

    /// <summary>It can be given for some days only.</summary>
    public bool IsLendable { get; init; }

    /// <summary>The path of its picture, by the id of the goods; or the picture itself, where a feature has it.</summary>
    public Func<string, string?> Icon { get; init; } = static id => RewardManager.Icons + id;
    public Func<RewardInfo, Sprite?>? Sprite { get; init; }

    /// <summary>Some pictures fill their square, others only its middle.</summary>
    public float IconSize { get; init; } = 0.6f;

    /// <summary>Pictures of goods that came after this game was built are fetched from this folder.</summary>
    public string? Pictures { get; init; }

    public Func<RewardInfo, string> Name { get; init; } = static reward => $"x{reward.RewardCount:n0}";

    /// <summary>Gives so many more of it, from that source.</summary>
    public Action<RewardInfo, int, string>? Add { get; init; }

    /// <summary>Only some features take it, and only for a time. What nobody takes becomes coins: so many minutes' worth for each.</summary>
    public Func<RewardInfo, bool> IsTaken { get; init; } = static _ => true;
    public float MinutesEach { get; init; }

    /// <summary>In place of <see cref="Add"/>, for what is the player's once and for all.</summary>
    public Action<RewardInfo>? Own { get; init; }
    public Func<RewardInfo, bool> IsOwned { get; init; } = static _ => false;

    /// <summary>How much it is worth a journey when it comes with others; 0 if a list will do.</summary>
    public Func<int> Priority { get; init; } = static () => 0;

    /// <summary>The journey; none where there is nothing to see yet, and then a screen may open.</summary>
    public Func<RewardInfo, Steps?> Show { get; init; } = static _ => null;
    public Action<RewardInfo>? Open { get; init; }

    /// <summary>The show plays in the zoo.</summary>
    public bool IsMetInTheZoo { get; init; }
}
