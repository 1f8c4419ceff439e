namespace Trovano;

/// <summary>Rewards are written as short texts. One that is misspelt would bring next to nothing, and nobody would say so.</summary>
static class RewardChecks
{
    static readonly string[] luck = [RewardInfo.RANDOM_ANIMAL, RewardInfo.RANDOM_EPIC_ANIMAL, RewardInfo.RANDOM_HAT, RewardInfo.RANDOM_SPACE_AREA];

    /// <summary>Refuses what names no reward.</summary>
    public static void Require(string reward, object record)
    {
        string number = reward[reward.TrimEnd([.. "0123456789"]).Length..];
        Content.Require("reward", reward, [.. RewardKinds.Counted.Select(name => $"{name}x{number}"), .. Effects(number), .. Things], record);
    }

    /// <summary>"buff_moregold50" is half as much gold again.</summary>
    static IEnumerable<string> Effects(string number) => Enum.GetValues<BuffType>().Select(type => $"buff_{type}{number}".ToLowerInvariant());

    static IEnumerable<string> Things =>
    [
        .. luck,
        .. AnimalLook.AllSkins, .. AnimalLook.AllSkins.Select(static skin => "animal_" + skin),
        .. HatEntry.ReadAll().Select(static hat => "hat_" + hat.Name),
        .. ConfigTable.Ids(DecorationConstants.Table),
    ];
}
