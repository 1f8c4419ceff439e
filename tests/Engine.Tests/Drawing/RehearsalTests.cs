/*
 * Lets a Rehearsal run to its end on the hidden painter, then changes the quality and checks that
 * a rehearsal called from within the drawing leaves no trace in the picture.
 */
using Engine.Desktop;

namespace Engine.Tests.Drawing;

public class RehearsalTests : Fresh
{
    /// <summary>In the ocean, the pages over the scene have another light than the scene itself.</summary>
    [Fact]
    public void Nothing_that_is_tried_shows_when_the_quality_changes_under_water()
    {
        VirtualScreen.Need();
        Quality.Mode = QualityMode.Balanced;
        Environment.Current = new() { LightLines = 1 };
        Scene.Add<Camera>("place", static c => (c.Clear, c.Background) = (ClearMode.Colour, new(1, 0, 0)));
        // Clears only the depth, so the red of the first camera stays visible, and brings a second
        // light into the same frame.
        Scene.Add<Camera>("pages", static c => (c.Clear, c.Depth, c.Light) = (ClearMode.Depth, 10, new()));
        var painter = Window.HiddenPainter;
        var rehearsal = new Rehearsal(painter);
        for (; !rehearsal.IsOver; Loop.Frame()) rehearsal.Continue();
        painter.MeetsNewLight += rehearsal.TryNewLight;
        try
        {
            Quality.Mode = QualityMode.Cheap;
            Assert.Equal([255, 0, 0], Offscreen.Frame(1, 1).Pixels[..3]);
        }
        finally { painter.MeetsNewLight -= rehearsal.TryNewLight; }
    }
}
