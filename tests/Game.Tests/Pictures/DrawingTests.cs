using Engine.Desktop;

namespace Game.Tests.Pictures;

/// <summary>Draws the game in a small window. What is counted does not depend on its size.</summary>
public class DrawingTests : FreshGame
{
    public DrawingTests()
    {
        VirtualScreen.Need();
        Quality.Mode = QualityMode.Balanced;
    }

    [Theory]
    [InlineData("Track/Rush")]
    [InlineData("Start/Late")]
    public void A_crowd_is_drawn_in_under_sixty_calls_and_without_garbage(string scene)
    {
        // When an object becomes small for the first time a simpler mesh is made, which allocates memory once. On a busy computer this comes late,
        // and for many objects together.
        const int measured = 40, surprises = 4, rounds = 4;
        var stage = Gallery.All.Single(entry => entry.Name == scene).Open();
        Screen.Resize(90, 160);
        Frames((int)(stage.Seconds * 60));
        using var unseen = Offscreen.DrawEveryFrame();
        Frames(20);
        int costly = measured;
        for (int round = 0; round < rounds && costly > surprises; round++)
        {
            costly = 0;
            for (int i = 0; i < measured; i++)
            {
                if (Garbage(static () => Loop.Frame()) > 0) costly++;
                Assert.InRange(FrameCost.DrawCalls, 5, 59);
            }
        }
        Assert.InRange(costly, 0, surprises);
        NothingWentWrong();
    }

    /// <summary>One scene of each group, because building every model would take minutes.</summary>
    [Fact]
    public void Scenes_draw_more_than_an_empty_picture()
    {
        foreach (var scene in Gallery.All.DistinctBy(static scene => scene.Name.Split('/')[0]))
        {
            scene.Open();
            Screen.Resize(90, 160);
            Frames(40);
            var picture = Offscreen.Frame(90, 160);
            Assert.True(Log.Errors == 0, $"{scene}: {Log.FirstErrors.FirstOrDefault()}");
            Assert.True(FrameCost.Triangles > 2 && picture.Pixels.Distinct().Count() > 4, $"{scene} shows nothing");
        }
    }

    /// <summary>Scenery between the camera and the rider gets a hole. In many photos his lasso had one too, with a rim of dots.</summary>
    [Fact]
    public void The_lasso_before_a_rider_stays_whole()
    {
        var camera = Scene.Add<Camera>("camera");
        camera.Position = new(0, 3, -10);
        Scene.Add(LassoLook.Build()).Position = new(0, 3, 0);
        Frames(2);
        byte[] Seen() => Offscreen.Render(camera, 180, 320).Pixels;
        byte[] whole = Seen();
        Assert.True(whole.Distinct().Count() > 4);
        camera.Subject = new(0, 3, 10);
        Assert.Equal(whole, Seen());
    }
}
