using RandomHand;

namespace Game.Tests.Showing;

/// <summary>These tests take longer than those of all other features together. ./test runs them in two processes, which share them by their trait.</summary>
public class SceneTests : FreshGame
{
    static readonly (int Width, int Height)[] windows = [(960, 1280), (720, 1280), (720, 1560), (1280, 720)];

    /// <summary>The scenes of the buffalo all begin with "Buffalo/".</summary>
    static string FamilyOf(SceneEntry scene) => scene.Name.Split('/')[0];

    public static IEnumerable<TheoryDataRow<string>> Families =>
        Gallery.All.Select(FamilyOf).Distinct().Select(static (family, place) => new TheoryDataRow<string>(family).WithTrait("half", place % 2 == 0 ? "first" : "second"));

    [Theory, MemberData(nameof(Families))]
    public void Every_scene_opens_and_plays_its_steps_in_every_window(string family)
    {
        foreach (var scene in Gallery.All.Where(scene => FamilyOf(scene) == family))
        {
            var stage = scene.Open();
            foreach (var (width, height) in windows)
            {
                Screen.Resize(width, height);
                Frames(5);
            }
            if (IsAPageOfTheZoo) AskThePage(scene, stage.Seconds);
            foreach (var step in stage.Steps)
            {
                step.Do();
                Frames(5);
            }
            // The player would read the key "settingsKites" in place of a text.
            var nowhere = Scene.Root.All<Text>().Where(static text => text is { Object.Shown: true, Term: { Length: > 0 } term } && Texts.Find(term) is null);
            Assert.True(!nowhere.Any(), $"{scene.Name}: content/Texts lacks {string.Join(", ", nowhere.Select(static text => $"\"{text.Term}\""))}");
            foreach (var slider in stage.Sliders)
            {
                slider.Set(slider.Max);
                Frames(2);
            }
            Assert.True(Log.Errors == 0, $"{scene}: {string.Join('\n', Log.FirstErrors)}");
        }
    }

    /// <summary>One language is enough, since the buttons are the same in all.</summary>
    static bool IsAPageOfTheZoo => Texts.Language == "en" && (Scene.First<ZooVisit>() is not null || Scene.First<ZooGuest>() is not null);

    /// <summary>Whether all buttons can be reached by keys in a wide and in a tall window, and whether the page agrees with the store.</summary>
    static void AskThePage(SceneEntry scene, float seconds)
    {
        const float frame = 0.1f;
        for (double end = Time.Real + seconds; Time.Real < end;) Loop.Frame(frame);
        foreach (var (width, height) in windows[^2..])
        {
            Screen.Resize(width, height);
            Frames(5);
            string? trouble = KeyMap.Trouble();
            Assert.True(trouble is null, $"{scene.Name}, {width}x{height}: {trouble}");
        }
        string? wrong = Numbers.Trouble() ?? Prices.Trouble();
        Assert.True(wrong is null, $"{scene.Name}: {wrong}");
    }
}
