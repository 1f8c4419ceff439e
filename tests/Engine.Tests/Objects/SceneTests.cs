/*
 * Loads a small scene and watches its progress, its hooks and what remains in memory. The meadow
 * carries a Diary, so its lines tell when the scene is really created. Loading goes on only while
 * frames run, so each test drives Loop.Frame itself.
 */
namespace Engine.Tests.Objects;

public class SceneTests : Fresh
{
    [Template("Scenes/Meadow")]
    static GameObject Meadow() => new GameObject("meadow").And<Diary>();

    [Fact]
    public void A_scene_waits_at_nine_tenths_until_it_is_let_in()
    {
        Diary.Lines.Clear();
        var loading = Scene.Load("Meadow", hold: true);
        var bar = new List<float>();
        for (int i = 0; i < 30; i++)
        {
            Loop.Frame();
            bar.Add(loading.Progress);
        }
        // Equal to its sorted self means that the bar never goes back.
        Assert.Equal(bar.Order(), bar);
        Assert.True(bar.Distinct().Count() > 5);
        // The empty diary shows that nothing of the scene is created while it is held.
        Assert.Equal((0.9f, false, ""), (loading.Progress, loading.Done, Diary.Take()));

        loading.AllowActivation = true;
        Loop.Frame();
        Assert.Equal((true, "Meadow"), (loading.Done, Scene.Active));
        Assert.StartsWith("created, enabled, started", Diary.Take());
    }

    [Fact]
    public void Loading_it_twenty_times_keeps_what_is_marked_and_nothing_else()
    {
        var keeper = Scene.Add(new GameObject("keeper") { SurvivesLoads = true });
        var meadows = new List<WeakReference>();
        for (int i = 0; i <= 20; i++)
        {
            meadows.Add(LoadMeadow());
            // The old meadow must be destroyed before the new one is created. The first round has
            // no old one.
            if (i > 0) Assert.Contains("disabled, destroyed, created", Diary.Take());
        }
        GC.Collect();
        Assert.True(keeper.Alive);
        // Only the last meadow may still be reachable after the collection.
        Assert.Equal([meadows[^1]], meadows.Where(static meadow => meadow.IsAlive));
    }

    /// <summary>
    /// A method of its own, so that no local variable of the test holds a meadow and keeps it from
    /// being collected.
    /// </summary>
    static WeakReference LoadMeadow()
    {
        for (var loading = Scene.Load("Meadow"); !loading.Done;) Loop.Frame();
        return new(Scene.Root.Find("Meadow"));
    }
}
