/*
 * Compares two kinds of managers of which the game uses one instance. Singleton finds its instance
 * in the scene when asked and reports an error if there is none. OstrixSingleton makes its own
 * object when none exists, and stays alive when another scene opens. The tests destroy instances
 * or open scenes, then check which object Instance returns.
 */
namespace Game.Tests.Foundation;

public class SingletonTests : FreshGame
{
    sealed class Cook : Singleton<Cook>;

    sealed class Postman : OstrixSingleton<Postman>
    {
        public bool Works;

        public override void OnEnable() => Works = true;
    }

    [Fact]
    public void A_manager_is_found_when_asked_for_and_forgotten_when_destroyed()
    {
        var (first, second) = (Scene.Add<Cook>("first"), Scene.Add<Cook>("second"));
        // InstanceExists does not search, so it is false although two cooks are in the scene. Only
        // Instance searches and remembers what it found.
        Assert.False(Cook.InstanceExists());
        Assert.Same(first, Cook.Instance);
        first.Object.DestroyNow();
        Assert.False(Cook.InstanceExists());
        Assert.Same(second, Cook.Instance);

        second.Object.DestroyNow();
        Assert.Null(Cook.Instance);
        Assert.Equal(["An instance of Game.Tests.Foundation.SingletonTests+Cook is needed in the scene, but there is none."], Log.FirstErrors);
    }

    [Fact]
    public void A_lasting_manager_makes_itself_and_outlives_scenes()
    {
        var postman = Postman.Instance;
        Assert.Equal("Ostrix_Game.Tests.Foundation.SingletonTests+Postman_Singleton", postman.Object.Name);

        var scene = new GameObject("zoo");
        var another = scene.Add(new GameObject("post office")).Add<Postman>();
        Scene.Open("zoo", scene);
        Loop.Frame();
        Assert.Same(postman, Postman.Instance);
        // The one that existed first stays; the newcomer's whole object is destroyed when its
        // scene opens.
        Assert.Equal((true, false), (postman.Alive, another.Object.Alive));
    }

    [Fact]
    public void One_that_a_scene_brings_along_stays_when_the_scene_goes()
    {
        var scene = new GameObject("zoo");
        var postman = scene.Add(new GameObject("post office")).Add<Postman>();
        Scene.Open("zoo", scene);
        // Nobody asked for an instance before, so the scene's own postman takes the place instead
        // of a newly made one.
        Assert.Same(postman, Postman.Instance);
        Scene.Open("farm", new GameObject());
        Assert.Equal((true, true, false), (postman.Alive, postman.Works, scene.Alive));
    }
}
