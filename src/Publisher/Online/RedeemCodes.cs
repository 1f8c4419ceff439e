using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>
/// Gift codes, from the editable file RedeemCodes.json. A code is valid on certain days, and only once for each player unless it says
/// otherwise. If more gifts stand there under its name and a number, it brings one after the other.
/// </summary>
public sealed class RedeemCodes(LocalPublisher publisher, Dictionary<string, RedeemCode> codes)
{
    readonly Dictionary<string, RedeemCode> codes = new(codes, StringComparer.OrdinalIgnoreCase);
    readonly Kept<HashSet<string>> used = publisher.Keep<HashSet<string>>("used-codes.json");

    /// <summary>For each code with several gifts the one that the game was told of last. If the game reports it twice, no other gift is lost.</summary>
    readonly Kept<Dictionary<string, string>> told = publisher.Keep<Dictionary<string, string>>("told-codes.json");

    /// <summary>Answers whether a code is valid. This is decided when the answer is sent, because the code may have been used in the meantime.</summary>
    public void Verify(string code, Address to) => publisher.Answers.Send(to, () => Tell(Written(code)));

    static string Written(string code) => code.Trim().ToUpperInvariant();

    /// <summary>The first gift of this code that the player has not had. If there is none, it is the code itself, which then counts as used.</summary>
    string NextOf(string name) =>
        codes.Keys.FirstOrDefault(gift => (gift == name || gift.StartsWith(name + ' ', StringComparison.Ordinal)) && !used.Value.Contains(gift)) ?? name;

    JsonObject Tell(string name)
    {
        string code = NextOf(name);
        if (Check(code) is not CodeRefusal.None and var refusal)
            return Answers.Result(ResultType.Code, 0, new JsonObject { ["errorCode"] = (int)refusal, ["errorMsg"] = refusal.ToString() });
        if (code != name)
        {
            told.Value[name] = code;
            told.SaveAtOnce();
        }
        var reward = new JsonObject();
        foreach (var (goods, count) in GoodsOf(codes[code])) reward[goods] = count;
        return Answers.Result(ResultType.Code, 1, new JsonObject { ["reward"] = reward, ["rewardDes"] = codes[code].About, ["errorCode"] = 0 });
    }

    /// <summary>The game reports that the player has got the gift. Until then the code stays valid, because the answer may not have reached the game.</summary>
    public void Use(string code)
    {
        if (used.Value.Add(told.Value.GetValueOrDefault(Written(code), Written(code)))) used.SaveAtOnce();
    }

    Dictionary<string, int> GoodsOf(RedeemCode gift) => publisher.IsChina ? gift.China : gift.Rewards;

    CodeRefusal Check(string code)
    {
        if (!publisher.Rules.Network) return CodeRefusal.NotReached;
        if (!codes.TryGetValue(code, out var gift) || GoodsOf(gift).Count == 0) return CodeRefusal.Unknown;
        if (publisher.Now < gift.From || publisher.PlayersDay < gift.FromDay) return CodeRefusal.TooEarly;
        if (publisher.Now > gift.Until) return CodeRefusal.TooLate;
        return used.Value.Contains(code) && !gift.AgainAndAgain ? CodeRefusal.Used : CodeRefusal.None;
    }
}

public sealed class RedeemCode
{
    public string About = "";
    public DateTime From = DateTime.MinValue, Until = DateTime.MaxValue;
    public bool AgainAndAgain;

    /// <summary>From which of the player's own days on it is valid.</summary>
    public int FromDay;

    /// <summary>The rewards in each edition. If they are empty, the code is not valid there.</summary>
    public Dictionary<string, int> Rewards = [], China = [];
}

/// <summary>Why a code is refused. The game reads these numbers.</summary>
enum CodeRefusal { None = 0, Unknown = 1, Used = 2, TooEarly = 3, TooLate = 4, NotReached = 6 }
