namespace Game.Tests.Flow;

public class GameSceneTests : FreshGame
{
    [Fact]
    public void The_game_comes_up_without_a_complaint_and_with_every_manager()
    {
        EnterTheZoo();
        NothingWentWrong();
        var present = Scene.Root.All<Component>(hidden: true).Select(c => c.GetType()).ToHashSet();
        string missing = string.Join(", ",
            from type in typeof(GM).Assembly.GetTypes()
            where type.BaseType is { IsGenericType: true } basis && basis.GetGenericTypeDefinition() == typeof(Singleton<>) && !present.Contains(type)
            select type.Name);
        Assert.True(missing == "", "The scene lacks " + missing);
    }
}
