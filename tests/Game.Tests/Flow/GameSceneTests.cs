/*
 * Checks that the game scene starts without errors, holds its singleton managers, and can be
 * loaded again without anything piling up.
 */
namespace Game.Tests.Flow;

public class GameSceneTests : FreshGame
{
    [Fact]
    public void The_game_comes_up_without_a_complaint_and_with_every_manager()
    {
        EnterTheZoo();
        NothingWentWrong();
        var present = Scene.Root.All<Component>(hidden: true).Select(c => c.GetType()).ToHashSet();
        // Reflection finds the managers, so a new one is covered without a change here. Only types
        // that derive directly from Singleton<> are seen, not those further down.
        string missing = string.Join(", ",
            from type in typeof(GM).Assembly.GetTypes()
            where type != typeof(GlobalDebugOptions) // only public test builds have one
                && !type.IsAbstract && type.BaseType is { IsGenericType: true } basis
                && basis.GetGenericTypeDefinition() == typeof(Singleton<>) && !present.Contains(type)
            select type.Name);
        Assert.True(missing == "", "The scene lacks " + missing);
    }

    /// <summary>The game scene is opened again in this way after an old zoo was loaded from the cloud.</summary>
    [Fact]
    public void Beginning_anew_leaves_nothing_of_the_game_before()
    {
        EnterTheZoo();
        // Compares two restarts with each other. Components that outlive a restart would make the
        // second count higher.
        Assert.Equal(BeginAnew(), BeginAnew());
        NothingWentWrong();

        static int BeginAnew()
        {
            var before = StartScreenManager.Instance;
            Scene.Load("GameScene");
            // The old manager must be gone and the new start screen present, or the count would
            // mix both scenes.
            PlayUntil(() => !before.Alive && Scene.First<OstrixGameTouchStart>() is not null, atMost: 10);
            return Scene.Root.All<Component>(hidden: true).Count;
        }
    }
}
