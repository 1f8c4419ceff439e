using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>Gift codes: the editable file RedeemCodes.json. Each is good for its days, and once for each player unless it says otherwise.</summary>
public sealed class RedeemCodes(LocalPublisher publisher, Dictionary<string, RedeemCode> codes)
{
    readonly Dictionary<string, RedeemCode> codes = new(codes, StringComparer.OrdinalIgnoreCase);
    readonly Kept<HashSet<string>> used = publisher.Keep<HashSet<string>>("used-codes.json");

    /// <summary>The answer tells what is true when it leaves: the code may have been used since the question.</summary>
    public void Verify(string code, Address to) => publisher.Answers.Send(to, () => Tell(code.Trim().ToUpperInvariant()));

    JsonObject Tell(string code)
    {
        if (Check(code) is not CodeRefusal.None and var refusal)
            return Answers.Result(ResultType.Code, 0, new JsonObject { ["errorCode"] = (int)refusal, ["errorMsg"] = refusal.ToString() });
        var reward = new JsonObject();
        foreach (var (goods, count) in GoodsOf(codes[code])) reward[goods] = count;
        return Answers.Result(ResultType.Code, 1, new JsonObject { ["reward"] = reward, ["rewardDes"] = codes[code].About, ["errorCode"] = 0 });
    }

    /// <summary>The game has given what the code holds. Until it says so, the code is still good: its answer may never have arrived.</summary>
    public void Use(string code)
    {
        if (used.Value.Add(code.Trim().ToUpperInvariant())) used.SaveAtOnce();
    }

    Dictionary<string, int> GoodsOf(RedeemCode gift) => publisher.IsChina ? gift.China : gift.Rewards;

    CodeRefusal Check(string code)
    {
        if (!publisher.Rules.Network) return CodeRefusal.NotReached;
        if (!codes.TryGetValue(code, out var gift) || GoodsOf(gift).Count == 0) return CodeRefusal.Unknown;
        if (publisher.Now < gift.From) return CodeRefusal.TooEarly;
        if (publisher.Now > gift.Until) return CodeRefusal.TooLate;
        return used.Value.Contains(code) && !gift.AgainAndAgain ? CodeRefusal.Used : CodeRefusal.None;
    }
}

public sealed class RedeemCode
{
    public string About = "";
    public DateTime From = DateTime.MinValue, Until = DateTime.MaxValue;
    public bool AgainAndAgain;

    /// <summary>What it gives in each edition; none where it is not good.</summary>
    public Dictionary<string, int> Rewards = [], China = [];
}

/// <summary>The numbers are those of the answer that the game reads.</summary>
enum CodeRefusal { None = 0, Unknown = 1, Used = 2, TooEarly = 3, TooLate = 4, NotReached = 6 }
