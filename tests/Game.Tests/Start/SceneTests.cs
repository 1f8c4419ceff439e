/*
 * Opens each scene of the gallery, takes the window through four shapes, does the scene's steps
 * and moves its sliders to their maximum, with a few frames after each. Errors are gathered by
 * scene and asserted at the end, so one broken scene doesn't hide the rest.
 */
namespace Game.Tests.Start;

public class SceneTests : FreshGame
{
    static readonly (int Width, int Height)[] windows = [(960, 1280), (720, 1280), (720, 1560), (1280, 720)];

    [Fact]
    public void Every_scene_opens_and_plays_its_steps_in_every_window()
    {
        var wrong = new List<string>();
        foreach (var scene in Gallery.All)
        {
            var stage = scene.Open();
            foreach (var (width, height) in windows)
            {
                Screen.Resize(width, height);
                Frames(5);
            }
            foreach (var step in stage.Steps)
            {
                step.Do();
                Frames(5);
            }
            foreach (var slider in stage.Sliders)
            {
                slider.Set(slider.Max);
                Frames(2);
            }
            if (Log.Errors > 0) wrong.Add($"{scene}: {Log.FirstErrors[0]}");
        }
        Assert.Empty(wrong);
    }
}
