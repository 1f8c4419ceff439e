/*
 * Checks that a click handler bound to a template's component is bound anew in each copy, and that
 * a handler for which this cannot be done makes Copy throw.
 */
namespace Engine.Tests.Canvas;

public class EventListTests : Fresh
{
    sealed class Dialog : Component
    {
        public int Closed;
        public void Close() => Closed++;
    }

    static GameObject Template(Action<GameObject, Dialog> bind)
    {
        var screen = Kit.Box("dialog");
        var dialog = screen.Add<Dialog>();
        var close = Kit.CloseButton();
        bind(close, dialog);
        return screen.With(close);
    }

    [Fact]
    public void Each_copy_of_a_template_calls_its_own_screen()
    {
        // Binds the same method in two ways, with the dialog as an argument and as the delegate's
        // target. One click must therefore count 2 on the first copy and 0 elsewhere.
        var template = Template((button, dialog) => button.OnClick(dialog, static d => d.Close()).OnClick(dialog.Close));
        var (first, second) = (template.Copy(), template.Copy());
        first.Find("Close")!.Get<Button>()!.Click.Invoke();
        Assert.Equal((2, 0, 0), (first.Get<Dialog>()!.Closed, second.Get<Dialog>()!.Closed, template.Get<Dialog>()!.Closed));
    }

    [Fact]
    public void A_template_that_captures_its_own_variables_is_refused()
    {
        // This lambda captures a variable, so its target is a closure and not the dialog itself.
        var template = Template((button, dialog) => button.OnClick(() => dialog.Close()));
        Assert.Throws<InvalidOperationException>(() => template.Copy());
    }
}
