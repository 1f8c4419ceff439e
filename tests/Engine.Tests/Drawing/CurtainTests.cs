/*
 * Checks which cameras are left out while something opaque lies over them. A painter that only
 * notes names takes the place of the real one in the static Cameras.Painter, so no graphics card
 * is involved; Dispose takes it out again. Each call of Drawn goes once through Cameras.Draw and
 * returns the names in drawing order.
 */
namespace Engine.Tests.Drawing;

/// <summary>What a full screen covers is not drawn. It has to be back in the first picture that shows any of it.</summary>
public sealed class CurtainTests : Fresh, IDisposable
{
    sealed class Painter : IPainter
    {
        public readonly List<string> Drawn = [];

        public void Begin() => Drawn.Clear();

        public void Draw(Camera camera)
        {
            // A camera with a target draws into its own texture, so what covers the screen does
            // not cover it.
            if (!camera.IsCovered || camera.Target is not null) Drawn.Add(camera.Object.Name);
        }

        public void End() { }
        public Picture Photograph(Camera camera, int width, int height) => new(width, height);
        public Picture ReadFrame() => new(1, 1);
    }

    readonly Painter painter = new();

    public CurtainTests() => Cameras.Painter = painter;

    public void Dispose() => Cameras.Painter = null;

    string[] Drawn()
    {
        Cameras.Draw(portraits: 0);
        // Returns a copy, because Begin empties the list at the next drawing.
        return [.. painter.Drawn];
    }

    [Fact]
    public void The_world_rests_only_while_nothing_of_it_can_be_seen()
    {
        Scene.Add<Camera>("world");
        Scene.Add<Camera>("portrait", static c => c.Target = new Texture(8, 8));
        // Clears only the depth and so would leave the world visible; it is the curtain on its
        // canvas that hides it.
        var hud = Scene.Add<Camera>("hud", static c => (c.Depth, c.Clear) = (10, ClearMode.Depth));
        var page = Kit.Panel("page").And<Curtain>().And<CanvasGroup>();
        Scene.Add(new GameObject("canvas").And<Engine.Canvas>(c => c.Camera = hud).With(page));
        Assert.Equal(["portrait", "hud"], Drawn());

        // Even one hundredth of transparency lets the world shine through, so it has to be drawn
        // again.
        page.Get<CanvasGroup>()!.Alpha = 0.99f;
        Assert.Equal(["world", "portrait", "hud"], Drawn());

        (page.Get<CanvasGroup>()!.Alpha, page.On) = (1, false);
        Assert.Equal(["world", "portrait", "hud"], Drawn());

        // A camera that clears the picture covers everything drawn before it.
        Scene.Add<Camera>("stage", static c => (c.Depth, c.Clear) = (20, ClearMode.Colour));
        // Depth 20 comes after the hud's 10, so both world and hud vanish under the stage.
        Assert.Equal(["portrait", "stage"], Drawn());
    }
}
