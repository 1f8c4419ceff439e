namespace Game.Tests.Rewards;

public class GoodsPictureTests : FreshGame
{
    /// <summary>A hat and an animal with the same id used to share a picture: whichever was shown first.</summary>
    [Fact]
    public void Whatever_one_can_own_has_a_picture_of_its_own()
    {
        EnterTheZoo();
        // Babies look like their parents.
        var goods = RewardKinds.All.Where(static kind => kind is { Own: not null, Type: not RewardType.BabyAnimal })
            .SelectMany(static kind => kind.Goods?.Invoke() ?? PVPAvatarData.ReadAll().Select(static avatar => avatar.id))
            .Select(static id => RewardInfo.Create(id, id, 1)!).DistinctBy(static reward => (reward.Type, reward.GoodsId))
            .Where(static reward => reward.GoodsId != HatManager.BareHeadName);
        var shared = goods.GroupBy(static reward => reward.GetIcon()).Where(static same => same.Key is null || same.Skip(1).Any());
        Assert.Empty(shared.Select(static same => $"{same.Key?.Name ?? "no picture"}: {string.Join(", ", same.Select(static reward => reward.RewardId))}"));
        NothingWentWrong();
    }
}
