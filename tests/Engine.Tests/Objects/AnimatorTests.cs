/*
 * Plays a clip of length 1 with events at its start, middle and end, and compares what a component
 * on the same object has heard, once with looping and once without.
 */
namespace Engine.Tests.Objects;

public class AnimatorTests : Fresh
{
    sealed class Ear : Component
    {
        public List<string> Heard = [];

        public void Emit(string what) => Heard.Add(what);
    }

    [Theory]
    [InlineData(false, "first middle last")]
    [InlineData(true, "first middle last first middle last first")]
    public void Each_event_of_a_clip_comes_once_a_round(bool loops, string heard)
    {
        var controller = new AnimatorController();
        controller.Layer().State("wave", new Clip("wave", 1, loops)
        {
            Events = [new(0, "Emit", "first"), new(0.5f, "Emit", "middle"), new(1, "Emit", "last")]
        });
        var ear = Scene.Add<Ear>("ear");
        ear.Object.Add<Animator>(a => a.Controller = controller);
        // Enough for two full rounds and the start of a third, but not for its middle: seven
        // events.
        Frames(135);
        Assert.Equal(heard, string.Join(' ', ear.Heard));
    }
}
